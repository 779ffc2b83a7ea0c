/// <summary>
/// Relies wholly on the boostable base for its values and adds only a type.
/// </summary>
public sealed class ShopLaboratory : ShopBuildingboostableBase;
