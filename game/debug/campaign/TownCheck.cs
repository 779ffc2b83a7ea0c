/// <summary>Compares the objects of the base and the town with the save.</summary>
public static class TownCheck
{
    /// <summary>Call it in the town while all panels are closed.</summary>
    public static void Run()
    {
        MainMenu menu = MainMenu.Instance!;
        ProgressManager progress = ProgressManager.Instance;
        string shown = Describe(menu.turretSlots.Select(slot => slot.GunInSlot()?.weapon.Id ?? -1), menu.buildingSlots.Select(slot => slot.Occupied ? slot.BuildingID : -1));
        string saved = Describe(menu.turretSlots.Select((_, i) => progress.GetEquippedGunInSlot(i)), menu.buildingSlots.Select((_, i) => progress.GetEquippedBuildingID(i)));
        if (shown != saved)
            throw new CheckFailedException($"The town shows {shown}, but the save has {saved}.");
    }

    private static string Describe(IEnumerable<int> turrets, IEnumerable<int> buildings) =>
        $"the turrets {string.Join(' ', turrets)} and the buildings {string.Join(' ', buildings)}";
}
