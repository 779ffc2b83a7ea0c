/// <summary>The real town with a building in every slot.</summary>
public sealed class GrownTownScene : DeveloperScene
{
    /// <summary>Id and level of the building in each slot.</summary>
    private static readonly (int Id, int Level)[] s_buildings = [(8, 11), (4, 12), (3, 20), (6, 20), (0, 16), (1, 10), (7, 12), (2, 10), (5, 9)];

    private Task? _opening;

    public override IEnumerable<View> Views => [new("", 5, () => Show(1).Forget()), new("halfway", 5, () => Show(0.5f).Forget())];

    protected override void Build(Scene scene)
    {
        SceneObject managers = ManagersStarter.All.Instantiate();
        Game.Current.Tweens.Call(managers, 0, () =>
        {
            Inventory inventory = ProgressManager.Instance.StorageContainer.Inventory;
            for (int slot = 0; slot < s_buildings.Length; slot++)
            {
                (int id, int level) = s_buildings[slot];
                inventory.Buildings[id].IsBought.Value = true;
                inventory.Buildings[id].Level.Value = level;
                ProgressManager.Instance.SetEquippedBuildingInSlot(slot, id);
            }
            Game.Current.Clock.DateShift += TimeSpan.FromHours(2);       // the mines have dug something
            DeviceTimeManager.Instance.ActivateWeaponBoost(42);
            _opening = Towns.Open(wave: 30, gold: 12_350, crystals: 140);
        });
    }

    /// <param name="way">Part of the way from the base to the town. The ground must show no seam anywhere.</param>
    private async Task Show(float way)
    {
        while (_opening is not { IsCompleted: true })
            await Task.Yield();
        if (way == 1)
            FakeMouse.Click(MainMenuPanels.Instance!.toTownButton);
        else
            Camera.Main!.Object.Parent!.Transform.Position += (MainMenu.Instance!.buildingSlots[4].Transform.Position - ScreenManager.Instance!.MidCenter()) * way;
    }
}
