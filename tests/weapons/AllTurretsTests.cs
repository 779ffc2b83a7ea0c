namespace Tests.Weapons;

public sealed class AllTurretsTests : RangeTests
{
    private static readonly string[] s_withoutAim =
        ["Machine Gun", "Twin Machine Gun", "Triple Machine Gun", "Flame Thrower", "Blowtorch", "Furnace", "Plasma Projector", "Volcano"];

    public static TheoryData<string> Names => [.. Forms.Select(form => form.ItemName)];

    [Theory]
    [MemberData(nameof(Names))]
    public void A_turret_fires_uses_its_skill_cools_down_and_leaves_only_a_wreck(string name)
    {
        Gun gun = AddTurret(name, x: 30);
        Enemy[] crowd = TurretRange.AddCrowd(Battlefield.At(14, 0), rows: 4, abreast: 3);
        Game.Run(5);
        Assert.True(crowd.Sum(TurretRange.Lost) > 0, "It fires by itself.");

        gun.AutoFire(false);
        Game.Run(10);
        float lost = crowd.Sum(TurretRange.Lost);
        Game.Run(1);
        Assert.Equal(lost, crowd.Sum(TurretRange.Lost));            // it has stopped firing
        gun.mySlot!.Press();
        Assert.Equal(s_withoutAim.Contains(name) ? 1 : 0.1f, Game.Clock.Scale);
        AbilityManager.Instance!.CurrentHandler = null;
        Game.RunFrames(2);
        double cast = Game.Clock.Now;
        TurretRange.Cast(gun, crowd[3].Position);
        Game.Run(gun.skillCooldown - 0.5f);
        Assert.True(crowd.Sum(TurretRange.Lost) > lost, "Its skill hurts.");
        Assert.False(gun.SkillReady());
        while (!gun.SkillReady())
        {
            Assert.True(Game.Clock.Now < cast + gun.skillCooldown + gun.skillDuration + 3, "It recovers.");
            Game.RunFrames();
        }

        // It is destroyed while it fires and its skill is active.
        SceneObject[] before = [.. TurretRange.ActiveRoots];
        gun.AutoFire(true);
        Game.Run(0.3f);
        TurretRange.Cast(gun, crowd[3].Position);
        Game.Run(0.3f);
        gun.Kill();
        Game.Run(15);
        Assert.Contains("wreck", Assert.Single(TurretRange.ActiveRoots.Except(before)).Name);
        Assert.Equal((1, 0), (Game.Clock.Scale, Game.Voices.PlayingCount));
    }

    [Theory]
    [MemberData(nameof(Names))]
    public void A_turret_hits_enemies_at_the_edge_of_its_range_with_all_upgrades(string name)
    {
        const float X = 60, RadarTower = 1.4f, RangeFinder = 1.24f, EdgeOfScreen = -55;
        Gun gun = AddTurret(name, X);
        gun.AttackRangeScaler["test"] = RadarTower * RangeFinder;
        Enemy enemy = AddDummy(MathF.Max(X - gun.CurrentShootRadius - 1, EdgeOfScreen));
        Game.Run(5);
        Assert.NotEqual(0, enemy.Lost());
    }

    [Theory]
    [MemberData(nameof(Names))]
    public void A_turret_and_its_skill_hit_an_enemy_that_touches_it(string name)
    {
        Gun gun = AddTurret(name);
        Enemy enemy = AddDummy(-4);
        Game.Run(5);
        Assert.NotEqual(0, enemy.Lost());

        gun.AutoFire(false);
        Game.Run(10);           // until nothing burns any more
        float lost = enemy.Lost();
        TurretRange.Cast(gun, enemy.Position);
        Game.Run(5);
        Assert.NotEqual(lost, enemy.Lost());
    }

    [Theory]
    [MemberData(nameof(Names))]
    public void No_skill_fires_while_the_game_is_paused(string name)
    {
        Gun gun = AddReadyTurret(name, x: 30);
        TurretRange.Cast(gun, Battlefield.At(0, 0));
        foreach (int frames in new[] { 1, 3, 20 })
        {
            Game.RunFrames(frames);
            PauseStack.Pause();
            Game.RunFrames();
            SceneObject[] before = [.. TurretRange.ActiveRoots];
            Game.Run(1);
            Assert.Empty(TurretRange.ActiveRoots.Except(before));
            PauseStack.TryUnpause();
        }
    }

    /// <summary>All forms whose shots have several bullets, rockets or targets. The length of bursts is random.</summary>
    public static TheoryData<string> Salvos =>
        [.. Forms.Where(form => form.HitsPerShot > 1).Select(form => form.ItemName)];

    private static IEnumerable<ShopWeapon> Forms => TurretItems.Rows().SelectMany(turret => turret.Upgrades.Prepend(turret));

    [Theory]
    [MemberData(nameof(Salvos))]
    public void The_number_beside_the_damage_is_that_of_the_hits_in_one_shot(string name)
    {
        bool jumps = name is "Tesla Coil" or "Chain Coil";
        Gun gun = AddTurret(name, x: 10);
        Enemy[] targets = TurretRange.AddCrowd(Battlefield.At(0, 0), rows: jumps ? 12 : 1, abreast: 1);
        while (targets[0].Lost() == 0)
            Game.RunFrames();
        Game.Run(gun.baseShootDelay * 0.8f);
        Assert.InRange(targets.Sum(TurretRange.Lost) / gun.damage, TurretRange.Form(name).HitsPerShot * 0.84f, TurretRange.Form(name).HitsPerShot * 1.21f);
    }

    /// <remarks>The tolerance is large, because the panel shows the number of real battles, where enemies move and die.</remarks>
    [Theory]
    [MemberData(nameof(Names))]
    public void The_damage_per_second_in_the_panel_is_that_of_a_crowd(string name)
    {
        const float Seconds = 8, Tolerance = 5;
        Gun gun = AddTurret(name, x: 14);
        Enemy[] crowd = TurretRange.AddCrowd(Battlefield.At(0, 0), rows: 3, abreast: 3);
        while (crowd.Sum(TurretRange.Lost) == 0)
            Game.RunFrames();
        float before = crowd.Sum(TurretRange.Lost);
        Game.Run(Seconds);
        float hits = (crowd.Sum(TurretRange.Lost) - before) / gun.damage / Seconds, shown = TurretRange.Form(name).HitsPerSecond;
        Assert.InRange(hits, shown / Tolerance, shown * Tolerance);
    }
}
