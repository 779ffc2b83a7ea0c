partial class SettingsManager
{
    public static void SpawnMap(int index) => SpawnMap(Instance.GetMap(index));

    /// <summary>Shows the ground that the player chose, or in a battle for a planet's zone that of the planet.</summary>
    public static void SpawnChosenMap()
    {
        PlanetData? planet = ProgressManager.Instance?.LevelDataProvider is { IsValid: true } battle ? battle.LevelData?.ConquerZoneData?.Planet : null;
        if ((planet?.Ground ?? Instance.GetChosenMap()) is { } map)
            SpawnMap(map);
    }

    /// <summary>Replaces the current ground.</summary>
    public static void SpawnMap(Template map)
    {
        MapTiler.Instance?.Object.Destroy();
        var tiler = new MapTiler { MapTilePrefab = map };
        Game.Current.Scenes.Active.Add("[MapTiler]", o => o.Add(tiler));
        tiler.TileMap();
    }
}
