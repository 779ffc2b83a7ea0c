/// <summary>Panel of one evolution of a turret.</summary>
public sealed class CannonEvolvePanel : Component
{
    public required TurretInfo Info { get; init; }
    public required Button evolveButton { get; init; }
    public required Label evolvePriceText { get; init; }
    public required AudioEvent weaponEvolvedSFX { get; init; }

    private int _weaponID;
    private int _promotionID;

    private static TurretFlows Flows => MainMenu.Instance!.TurretFlows;

    public static void Build(SceneObject o)
    {
        TurretInfo info = TurretInfo.Build(o, () => Flows.CannonEvolvePanelXButton());
        (Button evolve, Label price) = o.PriceButton(CurrencyType.Crystal);
        o.Add(new CannonEvolvePanel
        {
            Info = info,
            evolveButton = evolve.Named("Evolve").Wide(Side.Bottom, PanelWidgets.Pad, 116, PanelWidgets.Pad, PanelWidgets.Pad).WithKey(Key.Enter),
            evolvePriceText = price,
            weaponEvolvedSFX = ShopSounds.Evolved,
        });
    }

    /// <param name="weaponID">Id of the turret.</param>
    /// <param name="promotionID">0: left evolution. 1: right evolution.</param>
    public void Init(int weaponID, int promotionID)
    {
        (_weaponID, _promotionID) = (weaponID, promotionID);
        ProgressManager progress = ProgressManager.Instance;
        ShopWeapon evolution = progress.GetWeapon(weaponID)!.Upgrades[promotionID];
        int level = progress.GetWeaponLevel(weaponID);
        Info.Show(evolution, level, withNextLevel: false, present: progress.GetWeaponCurrentUpgrade(weaponID));
        Info.levelText.Text = $"Level {level}";
        int price = TownPurchases.EvolutionPrice(weaponID, promotionID);
        evolvePriceText.Text = price == 0 ? "Upgrade" : $"Upgrade\n<sprite=0>{price}";
        evolveButton.SetPrice(CurrencyType.Crystal, price);
    }

    protected override void OnCreated() => evolveButton.Clicked += Evolve;

    private void Evolve()
    {
        if (Flows.EvolveCannonButton(_weaponID, _promotionID))
            weaponEvolvedSFX.Play();
    }
}
