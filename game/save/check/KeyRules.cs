using Ids = Constants.Buildings;

/// <summary>Checks the ids and keys by which saves and code identify items.</summary>
internal static class KeyRules
{
    private const string LastOfTrack = "L";

    private static readonly Dictionary<Type, Ids?> s_buildings = new()
    {
        [typeof(ShopCOC)] = Ids.CovertOperationsCenter,
        [typeof(ShopEnergyStorage)] = Ids.EnergyStorage,
        [typeof(ShopArsenal)] = Ids.Arsenal,
        [typeof(ShopSynthesisCenter)] = Ids.SynthesisCenter,
        [typeof(ShopRadarTower)] = Ids.RadarTower,
        [typeof(ShopCrystalsMine)] = Ids.CrystalMine,
        [typeof(ShopGoldMine)] = Ids.GoldMine,
        [typeof(ShopBarracks)] = null,
        [typeof(ShopLaboratory)] = null,
    };

    /// <summary>Returns the save paths of a catalogue's items.</summary>
    public static IEnumerable<string> PathsOf(PrefabsProvider catalogue) =>
        catalogue.CreateStorage().Query<IItemsContainer>().SelectMany(container => container.Items).Select(item => item.Path);

    public static void Check(PrefabsProvider catalogue, IReadOnlyList<string> releasedPaths, CatalogueErrors errors)
    {
        string[] doubles = [.. GroupsOf(catalogue).SelectMany(keys => keys.GroupBy(key => key).Where(same => same.Count() > 1).Select(same => same.Key))];
        foreach (string key in doubles)
            errors.Require(false, $"The key \"{key}\"", "must be unique in its list", "the save has one entry per key");
        foreach (string path in doubles.Length > 0 ? [] : releasedPaths.Except(PathsOf(catalogue)))
            errors.Require(false, $"\"{path}\"", "must not be removed", "existing saves contain it");
        foreach (string key in GroupsOf(catalogue).SelectMany(keys => keys).Distinct())
        {
            errors.Require(key.IndexOfAny(['.', '&', '|']) < 0 && key != LastOfTrack, $"The key \"{key}\"",
                "must not be \"L\" or contain '.', '&' or '|'", "the save format uses these");
        }

        foreach ((Type type, Ids? id) in s_buildings)
        {
            ShopBuilding? building = Array.Find(catalogue.Buildings, building => building.GetType() == type);
            errors.Require(building is not null, $"{type.Name}", "must be in the list of buildings", "the battle and the town need it");
            if (building is not null && id is { } known)
                errors.Require(building.Id == (int)known, building, $"must have the id {(int)known}", "the battle reads its level by this id");
        }
    }

    /// <summary>Returns the groups of keys that must be unique in the save.</summary>
    private static IEnumerable<IEnumerable<string>> GroupsOf(PrefabsProvider catalogue) =>
    [
        .. catalogue.ItemsLists.Select(list => list.Select(item => $"{item.Id}")),
        SaveKeys.OfWaveProgress(catalogue),
        SaveKeys.OfEmptySlots(catalogue),
        catalogue.Planets.Select(planet => planet.Guid),
        .. catalogue.Planets.Select(planet => planet.Zones.Select(zone => zone.Guid)),
    ];
}
