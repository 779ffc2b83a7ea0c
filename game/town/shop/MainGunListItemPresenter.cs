/// <summary>Card of one item in an item list.</summary>
public sealed class MainGunListItemPresenter : Component
{
    public static Template Template => Template.Of("shop/item-card", o =>
    {
        o.Add(new MainGunListItemPresenter { Card = o.BuildCard(() => { }) });
        o.PointingPosition("Tutorial-ButtonPointerPosition");
    });

    public required ItemCard Card { get; init; }

    /// <summary>Displayed item. Null before <see cref="Present"/>.</summary>
    public ShopItem? Item { get; private set; }

    public Action<ShopItem>? OnSelected { get; private set; }

    public void Present(ShopItem item, Action<ShopItem>? value)
    {
        Item = item;
        OnSelected = value;
        bool isBought = item.IsBought();
        Card.nameText.Text = item.ItemName;
        Card.levelText.Text = isBought ? $"Lvl {item.ShownLevel}" : "";
        Card.cannonImage.Picture = item.ItemByCurrentLevel(item.ShopData.Icons);
        Card.ShowState(item, isBought, isLocked: !item.IsUnlocked, item.IsEquipped(), item.CanUpgrade());
    }

    protected override void OnCreated() => Card.button.Clicked += () =>
    {
        if (Item is not null)
            OnSelected?.Invoke(Item);
    };
}
