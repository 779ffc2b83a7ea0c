/// <summary>Panel that resets an evolved turret to its first form.</summary>
public sealed class CannonResetPanel : Component
{
    public required TurretPicture leftImage { get; init; }
    public required TurretPicture rightImage { get; init; }
    public required Label descriptionText { get; init; }
    public required Button resetButton { get; init; }
    public required Label priceText { get; init; }
    public required AudioEvent weaponResetSFX { get; init; }

    private int _weaponID;

    private static TurretFlows Flows => MainMenu.Instance!.TurretFlows;

    public static void Build(SceneObject o)
    {
        o.TitleBar("Reset", () => Flows.PromotePanelXButton());
        o.Picture(Icons.Right, Theme.TextSoft).At(Side.Top, 0, 290, 64, 64);
        o.Label("It keeps its level. Promoting it again costs crystals.", Theme.Body, Side.Middle).Wide(Side.Top, 612, 40, PanelWidgets.Pad, PanelWidgets.Pad);
        (Button reset, Label price) = o.PriceButton(CurrencyType.Crystal);
        o.Add(new CannonResetPanel
        {
            leftImage = TurretPicture.Build(o.Panel(Theme.Inset).Named("Present form").At(Side.TopLeft, PanelWidgets.Pad, 140, 350, 370)),
            rightImage = TurretPicture.Build(o.Panel(Theme.Inset).Named("First form").At(Side.TopRight, PanelWidgets.Pad, 140, 350, 370)),
            descriptionText = o.Label("", Theme.Strong, Side.Middle).Wide(Side.Top, 560, 60, PanelWidgets.Pad, PanelWidgets.Pad),
            resetButton = reset.Named("Reset").Wide(Side.Bottom, PanelWidgets.Pad, 116, PanelWidgets.Pad, PanelWidgets.Pad),
            priceText = price,
            weaponResetSFX = ShopSounds.Reset,
        });
    }

    public void Init(int id)
    {
        _weaponID = id;
        ShopWeapon present = ProgressManager.Instance.GetWeaponCurrentUpgrade(id), first = present.DownGrade!;
        leftImage.Show(present);
        rightImage.Show(first);
        descriptionText.Text = $"Reset the weapon back to {first.ItemName}";
        int price = TownPurchases.ResetPrice(id);
        priceText.Text = price == 0 ? "Reset" : $"Reset\n <sprite=0> {price}";
        resetButton.SetPrice(CurrencyType.Crystal, price);
    }

    protected override void OnCreated() => resetButton.Clicked += Reset;

    private void Reset()
    {
        if (Flows.ResetCannonButton(_weaponID))
            weaponResetSFX.Play();
    }
}
