/// <summary>Scenes of the two scripted battles for new players.</summary>
public static class TutorialBattles
{
    public static SceneTemplate First => new(SceneNames.FirstTutorialBattle, scene => GameScenes.BuildBattle(scene, o => o.Add(new TutorialFirstScene
    {
        turretSlotsPrefab = BaseGroups.Landing,
        turretsOffsetFromCorner = BaseGroups.OffsetFromCorner,
        spawnBoxPrefab = GameScenes.SpawnBoxTemplate,
        wave = TutorialWaves.First,
        WarmUp = AddWarmUp(o),
    })));

    public static SceneTemplate Second => new(SceneNames.SecondTutorialBattle, scene => GameScenes.BuildBattle(scene, o => o.Add(new TutorialLevel
    {
        turretSlotsPrefab = BaseGroups.Landing,
        turretsOffsetFromCorner = BaseGroups.OffsetFromCorner,
        spawnBoxPrefab = GameScenes.SpawnBoxTemplate,
        wave = TutorialWaves.Second,
        WarmUp = AddWarmUp(o),
    })));

    private static BattleWarmUp AddWarmUp(SceneObject o) => o.Add(new BattleWarmUp { Explosions = [Blasts.Explosion], Props = [MainBuildings.Ruin] });
}
