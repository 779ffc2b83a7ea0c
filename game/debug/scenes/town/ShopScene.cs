/// <summary>The town with its shop pages, and items in all states.</summary>
public sealed class ShopScene : TownSceneBase
{
    public override IEnumerable<View> Views =>
    [
        Page("skills", 0),
        Page("skill to buy", 0, () => Card("Repair")),
        Page("skill bought", 0, () => Card("Rocket Strike")),
        Page("skill locked", 0, () => Card("Overcharge"), () => Info.lockedPurchase),
        Page("station", 0, () => Tab(0)),
        Page("troops", 1),
        Page("troop to buy", 1, () => Card("Medics")),
        Page("troop bought", 1, () => Card("Riflemen")),
        Page("barracks", 1, () => Tab(0)),
        View("badges at the base"),
        View("badges in the town", () => Panels.toTownButton),
        View("main building", () => Menu.mainBuilding),
        View("main guns", () => Menu.mainBuilding, () => Tab(1)),
        View("main gun to buy", () => Menu.mainBuilding, () => Tab(1), () => Card("Laser Gun")),
        View("main gun bought", () => Menu.mainBuilding, () => Tab(1), () => Card("Gatling Gun")),
        View("main gun locked", () => Menu.mainBuilding, () => Tab(1), () => Card("Triple Laser")),
        View("extensions", () => BaseExtensionSlot.Instances[1]),
        View("extension to buy", () => BaseExtensionSlot.Instances[1], () => Card("Barrel Cooler")),
        View("extension bought", () => BaseExtensionSlot.Instances[0]),
        View("extension locked", () => BaseExtensionSlot.Instances[1], () => Card("Scrap Collector")),
        Page("passive skills", 2),
        Page("passive skill to buy", 2, () => Tile(1)),
        Page("passive skill bought", 2, () => Tile(0)),
        Page("passive skill locked", 2, () => Tile(7)),
        Page("laboratory", 2, () => Tab(0)),
        Page("laboratory boosted", 2, () => Tab(0), () => Info.Booster.boost, () => Info.Booster.activateBoostCurrency),
    ];

    private static ShopItemInfoUI Info => Find<ShopItemInfoUI>().Single();

    protected override Task Open()
    {
        PrefabsProvider items = ProgressManager.Instance.PrefabsProvider;
        IEnumerable<ShopItem> buildings = ProgressManager.Buildings.Where(static building => building is ShopCOC or ShopBarracks or ShopLaboratory);
        foreach (ShopItem item in buildings.Concat([ProgressManager.Skills[0], items.Troops[0], items.BaseExtensions[0]]))
            Loadout.Equip(item, level: 3);
        Loadout.SetLevel(items.PassiveSkills[0], 4);
        return Towns.Open(wave: 20, gold: 12_345, crystals: 140);
    }

    private static List<T> Find<T>() where T : Component => Panels._ui.AllInChildren<T>();

    private static MainGunListItemPresenter Card(string name) => Find<MainGunListItemPresenter>().Single(card => card.Item!.ItemName == name);

    private static PassiveSkillPresenter Tile(int index) => Find<PassiveSkillPresenter>()[index];

    private static Toggle Tab(int index) => Find<Toggle>()[index];

    /// <param name="name">Name of the view.</param>
    /// <param name="slot">Index of the slot of the building whose page opens.</param>
    /// <param name="clicks">Controls to click on the page, one after another.</param>
    private View Page(string name, int slot, params Func<EngineObject>[] clicks) =>
        View(name, [() => Panels.toTownButton, () => Menu.buildingSlots[slot], .. clicks]);
}
