namespace Tests.Battle;

public class LevelGeneratorTests
{
    private static readonly WaveData s_waves = new()
    {
        maxDuplicatedGroups = 1,
        groupRanges = [new(1, 4, 7), new(5, 20, 12)],
        normalGroups = [WaveKit.Group("TMB", (Zombies.Claw, 1)), WaveKit.Group("MB", (Zombies.Walker, 2)), WaveKit.Group("T", (Zombies.Runner, 3))],
        bossGroups = [WaveKit.Group("M", (Bosses.Worm, 1))],
        customWaves =
        [
            new Level { wave = 3, groups = [WaveKit.Group("B", (Zombies.Long, 9)), WaveKit.Group("M", (Zombies.Long, 4))] },
            new Level { wave = 15, groups = [WaveKit.Group("M", (Zombies.Long, 5))], bossGroup = WaveKit.Group("M", (Bosses.Squid, 1)) },
        ],
    };

    [Theory]
    [InlineData(1, 7, false)]
    [InlineData(5, 13, true)]
    [InlineData(20, 13, true)]
    [InlineData(77, 30, false)]
    public void A_level_always_has_the_same_groups_and_spawn_points(int level, int groups, bool hasBoss)
    {
        using var game = new HeadlessGame(BootstrapInstaller.Install);
        ulong course = game.Random.State;
        (string[] first, Vector3[] points) = Generate(game, level, s_waves);
        Assert.Equal(course, game.Random.State);
        game.Random.Range(0, 100);
        (string[] second, Vector3[] samePoints) = Generate(game, level, s_waves);

        Assert.Equal(first, second);
        Assert.Equal(points, samePoints);
        Assert.Equal((groups, hasBoss), (first.Length, first[^1] == "group/1 boss-worm"));
    }

    [Fact]
    public void A_group_is_repeated_only_after_all_others_have_been_used()
    {
        using var game = new HeadlessGame(BootstrapInstaller.Install);
        foreach (int level in new[] { 1, 2, 4, 6, 7 })
            Assert.Equal(3, Generate(game, level, s_waves).Groups.Take(3).Distinct().Count());
    }

    [Fact]
    public void An_authored_level_keeps_its_order_also_when_others_are_sorted_by_power()
    {
        using var game = new HeadlessGame(BootstrapInstaller.Install);
        Generate(game, level: 3, s_waves);
        game.Scenes.Persistent.Container.Get<Settings>().sortByPower.Value = true;
        Assert.Equal(["group/9 long", "group/4 long"], Generate(game, level: 3, s_waves).Groups);
        Assert.Equal(["group/5 long", "group/1 boss-squid"], Generate(game, level: 15, s_waves).Groups);
        Assert.Equal(["group/1 claw", "group/2 walker"], Generate(game, level: 4, s_waves).Groups.Distinct().Take(2));
    }

    [Fact]
    public void Every_level_has_enemies_marks_its_bosses_and_announces_strong_ones()
    {
        const float StrongEnough = 30;          // power of enemies that can break turrets
        using var game = new HeadlessGame(BootstrapInstaller.Install);
        WaveData data = Waves.Data;
        for (int level = 1; level <= 200; level++)
        {
            Assert.True(data.GetCustomLevel(level) is not null || data.normalGroups.Any(group => group.CanSpawnOnLevel(level)));
            Assert.True(!LevelGenerator.IsBossLevel(level) || data.bossGroups.Any(group => group.CanSpawnOnLevel(level)));
        }
        EnemyGroup[] ofBosses = [.. data.bossGroups, .. data.customWaves.Select(level => level.bossGroup).OfType<EnemyGroup>()];
        foreach (EnemyGroup group in data.normalGroups.Concat(data.customWaves.SelectMany(level => level.groups)).Concat(ofBosses))
        {
            Assert.Equal(ofBosses.Contains(group), group.groupEnemies.Any(entry => entry.Enemy.IsBoss));
            Assert.True(group.SpawnSfx is not null || group.groupEnemies.All(entry => entry.Enemy.Cache.Power < StrongEnough), $"No sound announces {group.GroupPrefabReference.Prefab}.");
            Assert.Equal(ofBosses.Contains(group), group.GroupPrefabReference.Prefab.Sample.AllInChildren<UnitStats>(withInactive: true).Exists(stats => stats.isBoss));
        }
    }

    [Fact]
    public void Enemies_of_a_group_do_not_overlap()
    {
        using var game = new HeadlessGame(BootstrapInstaller.Install);
        AssertApart(WaveKit.Group("M", (Zombies.Walker, 9), (Crabs.Red, 4), (Bosses.Worm, 1), (Giants.Brute, 2)));
        AssertApart(WaveKit.Group("M", (Spitters.SiegeBug, 3)));            // its last row has a free place

        static void AssertApart(EnemyGroup group)
        {
            (Vector3 Place, float Radius)[] members =
                [.. group.GroupPrefabReference.Prefab.Sample.Get<EnemyGroupTag>()!.Enemies.Select(enemy => (enemy.Transform.LocalPosition, enemy.Radius))];
            Assert.Equal(group.groupEnemies.Sum(entry => entry.amount), members.Length);
            for (int i = 0; i < members.Length; i++)
            {
                for (int j = 0; j < i; j++)
                    Assert.True(Vector3.Distance(members[i].Place, members[j].Place) > members[i].Radius + members[j].Radius, $"{members[i]} and {members[j]} touch.");
            }
        }
    }

    [Fact]
    public void Each_wave_pays_more_than_the_last_and_early_ones_bring_a_new_kind_which_first_comes_alone()
    {
        using var game = new HeadlessGame(BootstrapInstaller.Install);
        var known = new HashSet<string>();
        int last = 0;
        for (int level = 1; level <= 60; level++)
        {
            Generate(game, level, Waves.Data);
            EnemyGroup[] groups = LevelGenerator.Instance!.GetLevelGroups();
            int before = known.Count;
            foreach (EnemyGroup group in groups)
            {
                foreach (EnemiesInGroup entry in group.groupEnemies)
                {
                    UnitStats stats = StatsOf(entry.Enemy);
                    Assert.True(stats.baseHealth + (stats.healthGrowth * level) > 0, $"Wave {level} is too early for {entry.Enemy.PrefabReference.Prefab}, which has no health there.");
                    Assert.True(!known.Add(entry.Enemy.PrefabReference.Prefab.Id) || entry.Enemy.IsBoss || group.groupEnemies.Count == 1, $"Wave {level} hides the first {entry.Enemy.PrefabReference.Prefab} among others.");
                }
            }
            Assert.True(known.Count > before || level > 16, $"Wave {level} has no new enemy.");
            int gold = groups.Sum(group => group.groupEnemies.Sum(entry => entry.amount * GoldOf(entry.Enemy, level)));
            Assert.True(gold > last, $"Wave {level} pays {gold} gold, but an earlier one already pays {last}. Change the enemies of one of them, or the gold for a kill.");
            if (!LevelGenerator.IsBossLevel(level))
                last = gold;
        }

        static UnitStats StatsOf(EnemyData enemy) => enemy.PrefabReference.Prefab.Sample.Get<UnitStats>()!;

        static int GoldOf(EnemyData enemy, int level)
        {
            UnitStats stats = StatsOf(enemy);
            return (int)MathF.Floor(stats.baseReward + (stats.rewardGrowth * level));
        }
    }

    [Fact]
    public void A_boss_has_at_least_a_fifth_more_health_than_all_others_of_its_wave()
    {
        using var game = new HeadlessGame(BootstrapInstaller.Install);
        Dictionary<int, Level> waves = Waves.Data.customWaves.ToDictionary(level => level.wave);
        (int Wave, EnemyData Boss)[] bosses =
        [
            .. waves.Values.Where(level => level.bossGroup is not null).Select(level => (level.wave, level.bossGroup!.groupEnemies[0].Enemy)),
            .. PlanetMaps.Rows().SelectMany(planet => planet.Zones).Where(zone => zone.Boss is not null).Select(zone => (zone.RequiredWave, zone.Boss!)),
        ];
        foreach ((int wave, EnemyData boss) in bosses)
        {
            float strongest = waves[wave].groups.SelectMany(group => group.groupEnemies).Max(entry => HealthOf(entry.Enemy));
            Assert.True(HealthOf(boss) >= 1.2f * strongest, $"Wave {wave} has enemies with {strongest} health, but {boss.PrefabReference.Prefab} has only {HealthOf(boss)}.");

            float HealthOf(EnemyData enemy)
            {
                UnitStats stats = enemy.PrefabReference.Prefab.Sample.Get<UnitStats>()!;
                return stats.baseHealth + (stats.healthGrowth * wave);
            }
        }
    }

    [Theory]
    [InlineData(1024, 768)]
    [InlineData(1920, 1080)]
    [InlineData(2560, 1080)]
    public void Worms_that_come_out_of_the_ground_are_equally_far_from_the_turrets_on_every_screen(int width, int height)
    {
        using var battle = new RunningBattle(() => Game.Current.Window.Resize(width, height));
        LevelGenerator generator = LevelGenerator.Instance!;
        generator.Generate(39, generator.SpawnBoxes);
        Vector3[] points = [.. generator.GetLevelGroups().Zip(generator.GetLevelSpawns()).Where(entry => entry.First.groupEnemies.Any(enemies => enemies.Enemy.PrefabReference.Prefab == Worms.Burrower)).Select(entry => entry.Second)];
        Assert.NotEmpty(points);
        float leftmostTurret = TurretSlot.Instances.Min(slot => slot.Transform.Position.X);
        Assert.All(points, point => Assert.InRange(leftmostTurret - point.X, 24, 26));
    }

    private static (string[] Groups, Vector3[] Points) Generate(HeadlessGame game, int level, WaveData data)
    {
        game.Scenes.Load(new SceneTemplate("test", scene =>
        {
            scene.Add("Managers", Managers.Build).GetInChildren<AssetManager>(withInactive: true)!.waveData = data;
            scene.Add("Screen", o => o.Add(new ScreenManager { Area = new Rect(0, 0, 120, 84) }));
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
