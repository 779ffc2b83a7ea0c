public static class BattleExit
{
    /// <summary>Back to where the battle was begun: to the planet, which then looks at the zone, or to the town.</summary>
    /// <remarks>To the town as well from a planet that has no map.</remarks>
    public static void LeaveBattle(this ISceneLoader loader, LevelData? levelData)
    {
        string scene = "MainScene";
        if (levelData?.ConquerZoneData is { Planet: { } planet } zone && Game.Current.Assets.Has(planet.SceneName))
        {
            scene = planet.SceneName;
            loader.AddBindingsToNextScene(() => new FocusOnZoneArgs(zone));
        }
        loader.LoadSceneAsync(scene).Forget();
    }
}
