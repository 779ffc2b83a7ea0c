/// <summary>The real town with a building in every slot.</summary>
public sealed class GrownTownScene : TownSceneBase
{
    /// <summary>Id and level of the building in each slot.</summary>
    private static readonly (int Id, int Level)[] s_buildings = [(8, 11), (4, 12), (3, 20), (6, 20), (0, 16), (1, 10), (7, 12), (2, 10), (5, 9)];

    public override IEnumerable<View> Views => [View("", () => Panels.toTownButton), new("halfway", 5, () => Then(LookHalfway))];

    protected override Task Open()
    {
        foreach ((int slot, (int id, int level)) in s_buildings.Index())
            Loadout.Equip(ProgressManager.Instance.GetBuilding(id)!, level, slot);
        Game.Current.Clock.DateShift += TimeSpan.FromHours(2);       // Gives the mines time to produce.
        DeviceTimeManager.Instance.ActivateWeaponBoost(42);
        return Towns.Open(wave: 30, gold: 12_350, crystals: 140);
    }

    /// <summary>View between the base and the town, where no seam may be visible on the ground.</summary>
    private static void LookHalfway() =>
        Camera.Main!.Object.Parent!.Transform.Position += (Menu.buildingSlots[4].Transform.Position - ScreenManager.Instance!.MidCenter()) / 2;
}
