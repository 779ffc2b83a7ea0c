public static class BattleExit
{
    /// <summary>Back to where the battle was begun: to the planet, which then looks at the zone, or to the town.</summary>
    public static void LeaveBattle(this ISceneLoader loader, LevelData? levelData)
    {
        string scene = "MainScene";
        if (levelData?.ConquerZoneData is { Planet: { } planet } zone)
        {
            scene = planet.SceneName;
            loader.AddBindingsToNextScene(() => new FocusOnZoneArgs(zone));
        }
        loader.LoadSceneAsync(scene).Forget();
    }
}
