/// <summary>
/// Adds no members to the mine base class, only a type of its own.
/// </summary>
public sealed class ShopCrystalsMine : ShopBuildingMineBase;
