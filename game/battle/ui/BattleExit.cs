public static class BattleExit
{
    /// <summary>Returns to the scene from which the battle was started: the planet's map, focused on the zone, or the town.</summary>
    /// <remarks>Also returns to the town if the planet has no scene.</remarks>
    public static void LeaveBattle(this ISceneLoader loader, LevelData? levelData)
    {
        string scene = SceneNames.Menu;
        if (levelData?.ConquerZoneData is { Planet: { } planet } zone && Game.Current.Assets.Has(planet.SceneName))
        {
            scene = planet.SceneName;
            loader.AddBindingsToNextScene(() => new FocusOnZoneArgs(zone));
        }
        loader.LoadSceneAsync(scene).Forget();
    }
}
