/// <summary>
/// Gives the shared mine base a separate type, with no members of its own.
/// </summary>
public sealed class ShopGoldMine : ShopBuildingMineBase;
