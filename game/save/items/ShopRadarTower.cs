/// <summary>
/// Keeps the boostable base as it is and adds only a type.
/// </summary>
public sealed class ShopRadarTower : ShopBuildingboostableBase;
