/// <summary>
/// Has the boostable base's settings and defaults, under its own type.
/// </summary>
public sealed class ShopSynthesisCenter : ShopBuildingboostableBase;
