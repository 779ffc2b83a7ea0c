/// <summary>The town with all of its buildings, and the panel that shows them.</summary>
public sealed class BuildingsScene : DeveloperScene
{
    private const int EmptySlot = 4;

    private Task _opening = null!;

    public override IEnumerable<View> Views =>
    [
        new("town", 3, () => Then()),
        new("landing", 2.75f, () => Then(() => ClickSlot(EmptySlot), () => ClickCard("Tactical Station"))),
        new("free", 4, () => Then(() => ClickSlot(EmptySlot), () => ClickCard("Tactical Station"))),
        new("mine", 3, () => Then(() => ClickSlot(0))),
        new("barracks", 3, () => Then(() => ClickSlot(2))),
        new("boostable", 3, () => Then(() => ClickSlot(1))),
        new("choice", 4, () => Then(() => ClickSlot(1), () => FakeMouse.Click(Info.Booster.boost))),
        new("boosted", 5, () => Then(() => ClickSlot(1), () => FakeMouse.Click(Info.Booster.boost), () => FakeMouse.Click(Info.Booster.activateBoostCurrency))),
        new("locked", 4, () => Then(() => ClickSlot(EmptySlot), () => ClickCard("Energy Storage"))),
    ];

    private static ShopItemInfoUI Info => MainMenuPanels.Instance!.buildingBuyPanel.Get<ShopItemInfoUI>()!;

    protected override void Build(Scene scene)
    {
        TownKeys keys = ManagersStarter.All.Instantiate().Add(new TownKeys());
        Game.Current.Tweens.Call(keys, 0, () =>
        {
            int slot = 0;
            foreach (string name in new[] { "Gold Mine", "Arsenal", "Barracks", "Radar Tower", "", "Crystal Mine", "Laboratory", "Synthesis Centre" })
            {
                if (ProgressManager.Buildings.FirstOrDefault(building => building.ItemName == name) is { } building)
                {
                    building.TryEquipReplace(slot);
                    ProgressManager.Instance.StorageContainer.Inventory.Buildings[building.Id].Level.Value = 1 + (slot * 3);
                }
                slot++;
            }
            DeviceTimeManager.Instance.ActivateRadiusBoost(59);
            _opening = Towns.Open(wave: 20, gold: 4000, crystals: 100);
        });
    }

    private static void ClickSlot(int slot) => FakeMouse.Click(MainMenu.Instance!.buildingSlots[slot]);

    private static void ClickCard(string name) => FakeMouse.Click(MainMenuPanels.Instance!.buildingBrowserPanel.AllInChildren<MainGunListItemPresenter>().Single(card => card.Item!.ItemName == name));

    /// <summary>Goes to the town once it is open, and then does one thing after the other.</summary>
    private void Then(params Action[] actions) => DoThen(actions).Forget();

    private async Task DoThen(Action[] actions)
    {
        while (_opening is null)
            await Task.Yield();
        await _opening;
        FakeMouse.Click(MainMenuPanels.Instance!.toTownButton);
        for (int i = 0; i < actions.Length; i++)
            Game.Current.Tweens.Call(MainMenu.Instance!, 0.8f + (0.5f * i), actions[i]);
    }
}
