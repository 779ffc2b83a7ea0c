/// <summary>Panel of a turret that is not owned.</summary>
public sealed class CannonPurchasePanel : Component
{
    private const int FirstLevel = 1;

    public required TurretInfo Info { get; init; }
    public required Button buyButton { get; init; }
    public required Label weaponPriceText { get; init; }

    /// <summary>Shown instead of the purchase button while the turret is locked. A click shows the reason.</summary>
    public required Button lockedButton { get; init; }

    public required Label lockedPriceLabel { get; init; }
    public required Label unlockText { get; init; }
    public required AudioEvent weaponPurchasedSFX { get; init; }

    private int _id;

    private static TurretFlows Flows => MainMenu.Instance!.TurretFlows;

    public static void Build(SceneObject o)
    {
        TurretInfo info = TurretInfo.Build(o, () => Flows.CannonPurchasePanelXButton());
        (Button buy, Label price) = o.PriceButton();
        (Button locked, Label lockedPrice, Label reason) = o.LockedButton();
        o.Add(new CannonPurchasePanel
        {
            Info = info,
            buyButton = PlaceBelow(buy.Named("Buy")).WithKey(Key.Enter).WithTutorialTarget("Tutorial-Cannon-Buy", "Tutorial-Cannon-Buy-Pointer"),
            weaponPriceText = price,
            lockedButton = PlaceBelow(locked),
            lockedPriceLabel = lockedPrice,
            unlockText = reason,
            weaponPurchasedSFX = ShopSounds.Purchased,
        });
    }

    public void Init(int id)
    {
        _id = id;
        ProgressManager progress = ProgressManager.Instance;
        ShopWeapon weapon = progress.GetWeapon(id)!;
        EmptySlotShopIndicator.SetSeen(weapon);

        Info.Show(weapon, FirstLevel, withNextLevel: false);
        bool isFree = weapon.PurchasePrice < 1;
        string price = $"<sprite=0>{FormattingNumbers.FormatCompactExtended(weapon.PurchasePrice).DisplayValue}";
        weaponPriceText.Text = isFree ? "FREE" : $"Buy\n{price}";
        buyButton.SetPrice(CurrencyType.Gold, weapon.PurchasePrice);
        lockedPriceLabel.Text = isFree ? "FREE" : price;
        unlockText.Text = $"Complete Wave {weapon.WaveUnlockCondition} to unlock";
        bool isLocked = !weapon.IsUnlocked;
        buyButton.Object.SetActive(!isLocked);
        lockedButton.Object.SetActive(isLocked);
    }

    protected override void OnCreated()
    {
        buyButton.Clicked += Buy;
        lockedButton.Clicked += () => NotificationPanel.Instance!.ShowNotification(unlockText.Text, unlockText.Style.Color);
    }

    private static Button PlaceBelow(Button button) => button.Wide(Side.Bottom, PanelWidgets.Pad, 116, PanelWidgets.Pad, PanelWidgets.Pad);

    private void Buy()
    {
        if (Flows.BuyCannonButton(_id))
            weaponPurchasedSFX.Play();
    }
}
