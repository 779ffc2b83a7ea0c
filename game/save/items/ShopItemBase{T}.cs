/// <summary>An item with a record of type <typeparamref name="T"/> in the save tree, and with slots to stand in.</summary>
public abstract class ShopItemBase<T> : ShopItem where T : BaseItem;
