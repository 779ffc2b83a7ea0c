namespace Tests.Battle;

public class LevelGeneratorTests
{
    [Theory]
    [InlineData(1, 16, false)]
    [InlineData(5, 25, true)]
    [InlineData(30, 49, true)]
    [InlineData(77, 60, false)]
    public void A_level_always_brings_the_same_groups_at_the_same_points(int level, int groups, bool hasBoss)
    {
        using var game = new HeadlessGame(BootstrapInstaller.Install);
        ulong course = game.Random.State;
        (string[] first, Vector3[] points) = Generate(game, level);
        Assert.Equal(course, game.Random.State);
        game.Random.Range(0, 100);
        (string[] second, Vector3[] samePoints) = Generate(game, level);

        Assert.Equal(first, second);
        Assert.Equal(points, samePoints);
        Assert.Equal(groups, first.Length);
        Assert.Equal(hasBoss, Waves.Data.bossGroups.Any(group => group.GroupPrefabReference.Prefab.Id == first[^1]));
    }

    [Fact]
    public void No_group_comes_more_often_than_it_may_until_all_have()
    {
        using var game = new HeadlessGame(BootstrapInstaller.Install);
        var data = new WaveData { maxDuplicatedGroups = 1, groupRanges = [new(1, 4, 7)], normalGroups = [.. Waves.Data.normalGroups.Take(3)] };
        (string[] groups, _) = Generate(game, level: 4, data);
        Assert.Equal((7, 3), (groups.Length, groups.Take(3).Distinct().Count()));
    }

    [Fact]
    public void Every_level_has_somebody_to_send_and_bosses_are_known_as_such()
    {
        using var game = new HeadlessGame(BootstrapInstaller.Install);
        WaveData data = Waves.Data;
        for (int level = 1; level <= 200; level++)
        {
            Assert.Contains(data.normalGroups, group => group.CanSpawnOnLevel(level));
            Assert.True(!LevelGenerator.IsBossLevel(level) || data.bossGroups.Any(group => group.CanSpawnOnLevel(level)));
        }
        foreach (EnemyGroup group in data.normalGroups.Concat(data.bossGroups))
        {
            bool isOfBosses = data.bossGroups.Contains(group);
            Assert.Equal(isOfBosses, group.groupEnemies.Any(entry => entry.Enemy.IsBoss));
            Assert.Equal(isOfBosses, group.GroupPrefabReference.Prefab.Sample.AllInChildren<UnitStats>(withInactive: true).Exists(stats => stats.isBoss));
        }
    }

    private static (string[] Groups, Vector3[] Points) Generate(HeadlessGame game, int level, WaveData? data = null)
    {
        game.Scenes.Load(new SceneTemplate("test", scene =>
        {
            scene.Add("Managers", Managers.Build).GetInChildren<AssetManager>(withInactive: true)!.waveData = data ?? Waves.Data;
            scene.Add("Generator", o => o.Add(new LevelGenerator()));
        }));
        game.RunFrames(20);
        SpawnBox[] boxes = [.. Enumerable.Range(0, 3).Select(i => game.Scenes.Active.Add("box", o =>
        {
            o.Transform.Position = new Vector3(100 * i, 0, 0);
            o.Add(new SpawnBox { Size = new Vector3(60, 0, 60) });
        }).Get<SpawnBox>()!)];
        LevelGenerator.Instance!.Generate(level, boxes);
        return ([.. LevelGenerator.Instance.GetLevelGroups().Select(group => group.GroupPrefabReference.Prefab.Id)], LevelGenerator.Instance.GetLevelSpawns());
    }
}
