partial class SettingsManager
{
    public static void SpawnMap(int index) => SpawnMap(Instance.GetMap(index));

    public static void SpawnChosenMap()
    {
        if (Instance.GetChosenMap() is { } map)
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
