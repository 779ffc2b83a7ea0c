using System.Runtime.CompilerServices;

namespace Tests.Battle;

/// <summary>The real battle. Some tests replace its waves.</summary>
public sealed class OutcomeTests
{
    private static EnemyManager Enemies => EnemyManager.Instance!;
    private static EnemySpawner Spawner => EnemySpawner.Instance!;

    [Fact]
    public void Groups_appear_one_after_another_off_screen_also_after_a_resize()
    {
        string[] sides = ["T", "M", "B", "TMB", "MB", "T", "B", "M"];
        using RunningBattle battle = Play(cap: 999, [.. sides.Select(side => WaveKit.Group(side, (Zombies.Walker, 20)))]);
        HeadlessGame game = battle.Game;
        double loaded = game.Clock.Now - 0.5;
        Vector2 home = Camera.Main!.ToScreen(MainBuilding.Instance!.Position) / new Vector2(game.Window.Width, game.Window.Height);
        Assert.True(home is { X: > 0.75f and < 1, Y: > 0.65f and < 1 }, $"The base stands at {home}.");

        game.Window.Resize(2560, 720);
        Assert.Equal((1280, 720, new Vector2(640, 0)), (game.Window.Width, game.Window.Height, game.Window.Bars));
        var times = new SortedSet<double>();
        var picture = new Rect(0, 0, 1280, 720);
        EnemyManager.EnemyAdded += enemy =>
        {
            times.Add(Math.Round(2 * (game.Clock.Now - loaded)) / 2);
            Assert.False(picture.Contains(Camera.Main!.ToScreen(enemy.Position)), $"{enemy} appears at {enemy.Position}.");
        };
        game.Run(9);
        Assert.Equal([1, 2, 3, 4, 5, 6, 7, 8], times);

        game.Scenes.Load(new SceneTemplate("Other", _ => { }));
        game.RunFrames();
        Assert.Equal(2560, game.Window.Width);
    }

    [Fact]
    public void Group_waits_at_the_limit_and_then_appears_completely()
    {
        using RunningBattle battle = Play(cap: 5, Group(Zombies.Walker, 5), Group(Zombies.Walker, 7));
        battle.Game.Run(5);
        Assert.Equal(5, Enemies.GetActiveCount());
        Enemies.ActiveEnemies[0].Kill();
        battle.Game.RunFrames(2);
        Assert.Equal(11, Enemies.GetActiveCount());
    }

    [Fact]
    public void A_repeated_group_is_released_after_the_battle()
    {
        EnemyGroup group = Group(Zombies.Walker, 1);
        using RunningBattle battle = Play(cap: 45, group, group, group);
        battle.Game.Run(4);
        Assert.Equal((3, true), (Enemies.GetActiveCount(), group.GroupPrefabReference.ResultOrDefault is not null));
        battle.Game.Scenes.Load(new SceneTemplate("Other", _ => { }));
        battle.Game.RunFrames();
        Assert.Null(group.GroupPrefabReference.ResultOrDefault);
    }

    [Fact]
    public void Last_enemy_that_destroys_the_base_by_its_explosion_causes_only_a_defeat()
    {
        using RunningBattle battle = Play(cap: 45, Group(Bombs.Fat, 1));
        var journal = new List<string>();
        Listen(journal);
        MainBuilding.Instance!.Repair(-99.9f);
        battle.Game.Run(30);
        Assert.Equal(["started 1", "ended", "ended", "defeat"], journal);
        Assert.Equal((0, false, 1), (Enemies.GetActiveCount(), Spawner.gameWon, ProgressManager.Instance.CurrentWave));
        Assert.Equal((true, false), (EventManager.WeaponsDisabler.IsActive, ResourceManager.Instance!.HealthBars!.IsActive));
    }

    [Theory]
    [InlineData("Plasma Projector")]
    [InlineData("Flame Thrower")]
    public void A_turret_whose_skill_ends_after_the_defeat_does_not_fire_again(string name)
    {
        using var battle = new RunningBattle(() => Loadout.EquipTurret(TurretRange.Form(name), slot: 0));
        Gun gun = TurretSlot.Instances[0].GunInSlot()!;
        battle.RunUntil(gun.SkillReady);
        gun.mySlot!.Press();
        MainBuilding.Instance!.Kill();
        battle.Game.Run(gun.skillDuration + 3);
        Enemy enemy = TurretRange.AddDummy(gun.Position - new Vector3(12, 0, 0));
        battle.Game.Run(3);
        Assert.Equal((false, 0), (gun.skillActive, enemy.Lost()));
    }

    [Fact]
    public void Nobody_fights_behind_the_panel_after_a_defeat()
    {
        using var battle = new RunningBattle(() => Loadout.EquipTurret(TurretRange.Form("Machine Gun"), slot: 0));
        Gun gun = TurretSlot.Instances[0].GunInSlot()!;
        battle.RunUntil(gun.SkillReady);
        Vector3 front = gun.Position - new Vector3(25, 0, 0);
        TroopRange.AddSquad(global::Troops.Rifleman, size: 3, front).Forget();
        Enemy stunned = TurretRange.AddDummy(front - new Vector3(2, 0, 0));
        battle.Game.Run(1);
        gun.mySlot!.Press();
        stunned.Shock(3);
        MainBuilding.Instance!.Kill();
        battle.Game.Run(3);

        var heard = new List<string>();
        battle.Game.Voices.Started += voice => heard.Add(voice.Clip!.Name);
        battle.Game.Run(30);
        Assert.Empty(heard);
    }

    [Fact]
    public void A_boss_appears_last_and_is_marked_until_it_dies()
    {
        using var battle = new RunningBattle(() => ProgressManager.Instance.SetDebugWave(5));
        ResourceManager resources = ResourceManager.Instance!;
        for (int second = 0; second < 70 && resources.BossesCount == 0; second++)
        {
            Enemies.KillAllEnemies();
            battle.Game.Run(1);
        }
        Enemy boss = Assert.Single(Enemies.ActiveEnemies, enemy => enemy.Stats.IsBoss);
        SceneObject marker = boss.Object.FindDepthFirst("boss-marker")!;
        Assert.Equal(boss.Stats.MaxHealth, resources.TotalBossesHp);

        Enemies.KillAllEnemies();
        battle.Game.Run(8);
        Assert.Equal((false, 0, 0f), (marker.Exists(), resources.BossesCount, resources.WaveProgress));
        Assert.Equal((true, 1), (Spawner.gameWon, ProgressManager.Instance.GetCurrentWave()));         // a debug wave does not change the progress
    }

    [Fact]
    public void A_wave_number_below_1_starts_wave_1()
    {
        using var battle = new RunningBattle();
        ProgressManager.Instance.SetCurrentWave(0);
        Task restart = battle.Loader.ReloadSceneAsync();
        battle.RunUntil(() => restart.IsCompleted);
        battle.Game.Run(6);
        Assert.NotEqual(0, Enemies.GetActiveCount());
        Spawner.Win();
        battle.Game.Run(3);
        Assert.Equal(2, ProgressManager.Instance.GetCurrentWave());
    }

    [Fact]
    public void Zone_without_any_group_still_ends()
    {
        using RunningBattle battle = Play(cap: 45, Group(Bosses.Spitter, 1));
        battle.Start(new MapZoneData { Guid = "zone", RequiredWave = 1, Base = new EnemyBaseData(EnemyBases.Hive), BaseHp = 50, SpawnRate = (60, 60) });
        battle.Game.Run(3);
        Assert.Equal((0, false), (Enemies.GetActiveCount(), Spawner.gameWon));
        Enemies.Explosion(power: 1, EnemyBase.Instances[0].Position + new Vector3(9, 0, 0), radius: 4, damage: 50);
        battle.Game.Run(0.2f);
        Assert.True(Spawner.gameWon);
    }

    [Fact]
    public void In_three_battles_each_event_is_raised_once_and_no_object_remains()
    {
        using RunningBattle battle = Play(cap: 45, Group(Zombies.Walker, 3), Group(Giants.ShieldGiant, 1), Group(Spitters.Spitter, 1));
        var journal = new List<string>();
        Listen(journal);
        EventManager.OnPause += isPaused => journal.Add(isPaused ? "held" : "let go");
        var left = new List<(int Objects, int Handlers)>();
        for (int round = 0; round < 3; round++)
        {
            journal.Clear();
            EventManager.Instance!.PauseGame(true);
            EventManager.Instance.PauseGame(true);
            EventManager.Instance.PauseGame(false);
            battle.Hold();
            battle.Game.Run(20);
            Enemies.KillAllEnemies();
            battle.Game.Run(3);
            battle.Game.Pointers.Release();
            Assert.Equal(["held", "let go", "started 1", "ended", "victory"], journal);

            battle.Start();
            left.Add((Count(battle.Game.Scenes.Active) + Count(battle.Game.Scenes.Persistent), ReachableObjects.Find().Handlers));
        }
        Assert.Equal(left[0].Objects, left[2].Objects);
        Assert.Equal(left[1].Handlers, left[2].Handlers);

        static int Count(Scene scene) => scene.AllInChildren<Component>(withInactive: true).Count;
    }

    [Fact]
    public void A_battle_that_was_left_is_not_kept_in_memory()
    {
        using RunningBattle battle = Play(cap: 45, Group(Bombs.Fat, 3));
        battle.Hold();
        battle.Game.Run(15);
        WeakReference[] parts = Remember();
        Task left = battle.Loader.LoadSceneAsync("MainScene");
        battle.RunUntil(() => left.IsCompleted);
        battle.Game.Pointers.Release();
        battle.Game.Run(2);
        GC.Collect();
        Assert.Empty(parts.Select(part => part.Target).OfType<SceneObject>().Select(root => root.Name));

        [MethodImpl(MethodImplOptions.NoInlining)]
        static WeakReference[] Remember() => [.. Game.Current.Scenes.Active.Roots.Select(root => new WeakReference(root))];
    }

    private static void Listen(List<string> journal)
    {
        EventManager.LevelStarted += wave => journal.Add($"started {wave}");
        EventManager.OnGameEnded += () => journal.Add("ended");
        EventManager.OnVictory += () => journal.Add("victory");
        EventManager.OnDefeat += () => journal.Add("defeat");
    }

    /// <summary>Starts a battle whose groups appear one second apart.</summary>
    private static RunningBattle Play(int cap, params EnemyGroup[] groups) => new(() => AssetManager.Instance.waveData = new WaveData
    {
        delayBeforeFirstGroup = 1, delayBetweenGroups = 1, enemyCap = cap, customWaves = [new Level { wave = 1, groups = groups }],
    });

    private static EnemyGroup Group(EnemyData kind, int amount) => new()
    {
        canSpawnMid = true,
        GroupPrefabReference = Formation.Of($"{amount} of {kind.PrefabReference.Prefab}", [(kind, amount)]),
        groupEnemies = [new EnemiesInGroup(kind, amount)],
    };
}
