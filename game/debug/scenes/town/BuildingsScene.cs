/// <summary>The town with most of its buildings, and the panel that shows them.</summary>
public sealed class BuildingsScene : TownSceneBase
{
    /// <summary>Names of the buildings in the first slots.</summary>
    private static readonly string[] s_buildings = ["Gold Mine", "Arsenal", "Barracks", "Radar Tower", "", "Crystal Mine", "Laboratory", "Synthesis Centre"];

    public override IEnumerable<View> Views =>
    [
        InTown("landing", EmptySlot, () => Card("Tactical Station")) with { Seconds = 3.45f },
        InTown("free", EmptySlot, () => Card("Tactical Station")),
        InTown("mine", () => Menu.buildingSlots[0]),
        InTown("barracks", () => Menu.buildingSlots[2]),
        InTown("boostable", Arsenal),
        InTown("choice", Arsenal, () => Info.Booster.boost),
        InTown("boosted", Arsenal, () => Info.Booster.boost, () => Info.Booster.activateBoostCurrency),
        InTown("locked", EmptySlot, () => Card("Mana Vault")),
    ];

    private static ShopItemInfoUI Info => Panels.buildingBuyPanel.Get<ShopItemInfoUI>()!;

    protected override Task Open()
    {
        for (int slot = 0; slot < s_buildings.Length; slot++)
        {
            if (ProgressManager.Buildings.FirstOrDefault(building => building.ItemName == s_buildings[slot]) is { } building)
                Loadout.Equip(building, level: 1 + (slot * 3), slot);
        }
        DeviceTimeManager.Instance.ActivateRadiusBoost(59);
        return Towns.Open(wave: 20, gold: 4000, crystals: 100);
    }

    private static EngineObject EmptySlot() => Menu.buildingSlots[4];

    private static EngineObject Arsenal() => Menu.buildingSlots[1];

    private static MainGunListItemPresenter Card(string name) => Panels.buildingBrowserPanel.AllInChildren<MainGunListItemPresenter>().Single(card => card.Item!.ItemName == name);

    /// <summary>Creates a view of the town after some clicks.</summary>
    private View InTown(string name, params Func<EngineObject>[] clicks) => View(name, [() => Panels.toTownButton, .. clicks]);
}
