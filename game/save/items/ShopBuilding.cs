/// <summary>A building of the town.</summary>
public abstract class ShopBuilding : ShopItemBase<Building>;
