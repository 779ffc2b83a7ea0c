namespace Tests.Battle;

public sealed class EnemyTests : IDisposable
{
    private readonly Field _field = new();

    public static TheoryData<string> Kinds => [.. Discovery.Enemies.Select(kind => kind.Id)];

    public void Dispose() => _field.Dispose();

    [Theory]
    [MemberData(nameof(Kinds))]
    public void Every_enemy_kind_plays_its_walk_and_only_its_own_attack_clips(string id)
    {
        Template kind = Discovery.Enemies.Single(kind => kind.Id == id);
        Enemy[] enemies = [.. Enumerable.Range(0, 8).Select(_ => _field.Add(kind, x: -12))];
        Assert.All(enemies, enemy => Assert.True(enemy.ani!.State is { IsLoop: true, Name: not "idle" }));
        Assert.True(enemies.Max(enemy => enemy.ani!.StateTime) > 0.5f, "They do not begin somewhere in their walk.");

        _field.AddVictim();
        var played = new HashSet<AnimationClip>();
        for (int frame = 0; frame < 750; frame++)
        {
            _field.Game.RunFrames();
            foreach (Enemy enemy in enemies.Where(enemy => enemy.Exists() && !enemy.ani!.State.IsLoop))
                played.Add(enemy.ani!.State.Clip);
        }
        Assert.NotEmpty(played);
        AnimationClip[] throws = enemies[0] is Boss_Hulk_Red boss ? [boss.shootAnimation] : [];
        Assert.Subset(new HashSet<AnimationClip>([.. enemies[0].attackAnimations, .. throws]), played);
    }

    [Theory]
    [MemberData(nameof(Kinds))]
    public void Enemy_colliders_cover_all_bullet_heights_and_only_boss_ids_contain_boss(string id)
    {
        Enemy enemy = _field.Add(Discovery.Enemies.Single(kind => kind.Id == id));
        Assert.Equal(0, enemy.DistanceTo(enemy.Position.WithY(10.8f) + (enemy.thisCol.Radius * Vector3.UnitZ)), 0.01f);
        Assert.True(enemy.thisCol.Bounds.Max.Y > 14.99f);
        Assert.Equal((Layers.Enemy, id.Contains("boss", StringComparison.Ordinal)), (enemy.Object.Layer, enemy.Stats.IsBoss));
    }

    [Fact]
    public void Enemies_deal_damage_at_the_hit_time_of_the_clip_and_not_while_frozen()
    {
        Enemy walker = _field.Add(Field.TestEnemy);
        walker.attackAnimations = [new AnimationClip("slow blow", 2, (_, _, _) => { })];
        walker.animationDamagePercents = [50];
        Victim victim = _field.AddVictim(2.2f);
        _field.Run(0.9f);
        Assert.Equal(0, victim.Lost);
        _field.Run(0.2f);
        Assert.Equal(3, victim.Lost);

        _field.Run(2.4f);                                   // rest of the clip, pause, and half of the time until the next hit
        walker.Dot.TryStart(duration: 1, damagePerSecond: 0, imposeDamage: 0);
        _field.Run(1.5f);
        Assert.Equal(3, victim.Lost);
        _field.Run(2);
        Assert.Equal(6, victim.Lost);

        _field.Run(2.5f);                                   // the third hit has happened, but its clip has not ended
        walker.Dot.TryStart(duration: 4, damagePerSecond: 0, imposeDamage: 0);
        _field.Run(5.2f);                                   // the pause after the attack passes while the enemy is frozen
        Assert.Equal(12, victim.Lost);
    }

    [Theory]
    [InlineData(20, 0, false)]
    [InlineData(20.01f, 0, true)]
    [InlineData(-20, -21, true)]                            // the target is in range
    public void Enemies_far_from_the_base_find_no_target(float x, float victimX, bool isFound)
    {
        _field.AddVictim(victimX, -35);
        Enemy walker = _field.Add(Zombies.Walker, x, -8);
        Assert.Equal(isFound, walker.CurrentTarget is not null);
    }

    /// <summary>Troops cannot damage enemies off screen, so the battle would never end.</summary>
    [Fact]
    public void Enemies_do_not_attack_from_off_screen()
    {
        ScreenManager screen = ScreenManager.Instance!;
        Victim victim = _field.AddVictim();
        victim.Transform.Position = new Vector3(0, victim.Transform.Position.Y, screen.BotZ());
        Enemy walker = _field.Add(Zombies.Walker);
        walker.CurrentTarget = victim;
        walker.Transform.Position = victim.Transform.Position - new Vector3(0, 0, screen.offset + 1);
        _field.Run(4);
        Assert.True(victim.Lost > 0 && screen.IsOnScreen(walker.Position), $"{walker.Position}");
    }

    [Fact]
    public void Enemies_walk_around_the_command_centre_and_attack_it_from_a_wide_front()
    {
        using var battle = new RunningBattle();
        EnemyManager.Instance!.KillAllEnemies();
        Vector3 home = MainBuilding.Instance!.Position;
        Victim behind = Victim.Add(home + new Vector3(14, 0, 1)).Get<Victim>()!;
        Enemy[] enemies = [.. Enumerable.Range(0, 8).Select(_ => Field.TestEnemy.Instantiate(home - new Vector3(25, 0, 0), Rotations.FromAngles(0, 90, 0)).Get<Enemy>()!)];
        battle.Game.RunFrames();
        enemies.ForEach(enemy => enemy.CurrentTarget = behind);
        battle.RunUntil(() =>
        {
            Assert.All(enemies, enemy => Assert.True(Vector3.Distance(enemy.Position, home) > 9.5f));
            return behind.Lost > 0;
        });

        behind.Object.Destroy();
        enemies.ForEach(enemy => (enemy.Transform.Position, enemy.CurrentTarget) = (home - new Vector3(25, 0, 0), MainBuilding.Instance));
        battle.Game.Run(6);
        Assert.All(enemies, enemy => Assert.InRange(Vector3.Distance(enemy.Position, home), 9, 12));
        Assert.True(enemies.Max(enemy => enemy.Position.Z) - enemies.Min(enemy => enemy.Position.Z) > 8);
    }

    [Fact]
    public void Enemies_inside_a_building_come_out_and_attack_it()
    {
        var building = new Barricade { structureRadius = 7 };
        _field.Game.Scenes.Active.Add("Building", o =>
        {
            o.Transform.Position = Battlefield.At(0, 0);
            o.Add(building);
        });
        building.SetMaxHealth(1000);
        Enemy walker = _field.Add(Zombies.Walker, x: -1);
        _field.Run(6);
        Assert.InRange(Vector3.Distance(walker.Position, building.Position), 7, 8);
        Assert.True(building.CurrentHealth < 1000);
    }

    [Fact]
    public void Enemies_that_have_followed_a_target_off_the_screen_come_back_for_the_next_one()
    {
        Enemy walker = _field.Add(Zombies.Walker);
        Victim first = _field.AddVictim(-4);
        _field.Run(0.1f);
        first.Object.Destroy();
        walker.Transform.Position = Battlefield.At(-200, 0);
        walker.Transform.Rotation = Rotations.FromAngles(0, -90, 0);
        Victim next = _field.AddVictim();
        _field.Run(4);
        Assert.Equal(next, walker.CurrentTarget);
        Assert.True(walker.Position.X > -200);
    }

    [Fact]
    public void Enemies_that_have_walked_past_the_base_without_a_target_come_back()
    {
        using var battle = new RunningBattle();
        EnemyManager.Instance!.KillAllEnemies();
        Vector3 home = MainBuilding.Instance!.Position;
        Enemy enemy = Field.TestEnemy.Instantiate(home + new Vector3(-30, 0, 60), Rotations.FromAngles(0, 50, 0)).Get<Enemy>()!;
        battle.Game.Run(10);
        Assert.True(ScreenManager.Instance!.IsOnScreen(enemy.Position), $"{enemy.Position}");
    }

    [Fact]
    public void Enemy_projectiles_fly_to_the_target_position_at_the_start_of_the_attack()
    {
        Victim victim = _field.AddVictim(15), beside = _field.AddVictim(15, 12);
        Enemy spitter = _field.Add(Spitters.BugTurret);
        _field.Run(0.3f);
        victim.Damageable.Kill();
        _field.Run(0.7f);
        EnemyFireball shot = Assert.Single(_field.Game.Scenes.Active.AllInChildren<EnemyFireball>());
        _field.Run(2);
        Assert.InRange(Vector3.Distance(victim.Position, shot.Transform.Position), 0, 4);
        Assert.Same(beside, spitter.CurrentTarget);
    }

    [Fact]
    public void Poison_doubles_all_other_damage()
    {
        Enemy brute = _field.Add(Giants.Brute);
        float health = brute.Stats.Health, told = 0;
        brute.DamageTaken += args => told += args.Damage;
        brute.Poison(duration: 0.3f, dps: 40);
        brute.TakeDamage(new DamageArgs(10, default));
        Assert.Equal((health - 20, 10f), (brute.Stats.Health, told));
        _field.Run(0.5f);
        Assert.Equal((health - 30, 20f), (brute.Stats.Health, told));
    }

    [Fact]
    public void Enemies_die_only_once_after_several_lethal_hits()
    {
        int deaths = 0;
        Enemy.AnyKilled += _ => deaths++;
        Enemy walker = _field.Add(Zombies.Walker);
        for (int i = 0; i < 3; i++)
            walker.TakeDamage(new DamageArgs(100, default));
        walker.Kill();
        Assert.Equal((1, 0, 1.0), (deaths, _field.Enemies.GetActiveCount(), _field.Enemies.GetPlayerKills()));
        _field.Run(walker.destroyTime + 0.1f);
        Assert.False(walker.Exists());
    }

    [Fact]
    public void The_last_boss_dies_in_slow_motion_with_all_others_and_disappears_in_his_largest_explosion_while_the_music_is_silent()
    {
        Enemy boss = _field.AddStanding(Bosses.Colossus);
        _field.Add(Zombies.Walker, x: -40);
        boss.Kill();
        Assert.Equal(0, _field.Enemies.GetActiveCount());
        _field.Run(3.5f);                                   // 1.2 s in slow motion
        Assert.True(boss.Exists());
        Assert.Equal(-138.16f, _field.Game.Voices.Music.Decibels, 0.01f);           // silence
        Assert.Contains(_field.Game.Scenes.Active.AllInChildren<ShakeWhenUsed>(), blast => blast.Transform.Scale.X > 2.5f);
        _field.Run(1.5f);
        Assert.False(boss.Exists());
        Assert.Equal(1, PauseStack.Scaler.Multiplier);
        _field.Run(1);
        Assert.Equal(0, _field.Game.Voices.Music.Decibels, 0.01f);
    }

    [Fact]
    public void Troops_do_not_hold_the_last_boss_and_shocks_hold_it_only_briefly()
    {
        var wall = new Barricade { buildingHitSFX = ShellSounds.BuildingHit };
        _field.Game.Scenes.Active.Add("Wall", o =>
        {
            o.Transform.Position = Battlefield.At(40, 0);
            o.Add(wall);
        });
        StructureManager.Instance!.AddStructure(wall);
        wall.SetMaxHealth(1e6f);
        Victim soldier = _field.AddVictim(x: 15);
        Enemy[] bosses = [_field.Add(Bosses.Brute), _field.Add(Bosses.Colossus)];
        bosses.ForEach(boss => boss.Shock(1));
        _field.Run(0.5f);
        Assert.Equal([false, true], bosses.Select(boss => boss.IsEnabled));
        Enemy giant = _field.Add(Giants.Brute);
        _field.Run(0.7f);
        Assert.All([giant, bosses[0]], enemy => Assert.Same(soldier, enemy.CurrentTarget));
        Assert.Same(wall, bosses[1].CurrentTarget);
    }

    /// <summary>The animation walks 7.5 units in 1.875 s, at the size of the model.</summary>
    [Theory]
    [InlineData("enemy/boss-brute", 4 * 1.35f)]
    [InlineData("enemy/boss-colossus", 4 * 1.9f)]
    public void Large_enemies_take_longer_strides(string id, float strideSpeed)
    {
        Enemy boss = _field.Add(Discovery.Enemies.Single(kind => kind.Id == id));
        Assert.Equal(boss.Stats.RandomSpeed / strideSpeed, boss.ani!.GetFloat("speed"), 0.001f);
    }

    [Fact]
    public void Shock_appearance_overrides_frozen_and_both_restore_appearance_and_speed()
    {
        Enemy walker = _field.Add(Zombies.Walker);
        Appearance own = walker.mesh!.Appearance;
        float speed = MeasureSpeed();
        walker.Dot.TryStart(duration: 1, damagePerSecond: 0, imposeDamage: 0);
        walker.Shock(0.4f);
        Assert.Equal(AssetManager.Instance.BlackMaterial, walker.mesh.Appearance);
        _field.Run(0.5f);
        Assert.Equal(AssetManager.Instance.FrozenMaterial, walker.mesh.Appearance);
        Assert.Equal(0, MeasureSpeed());
        _field.Run(0.6f);
        Assert.Equal(own, walker.mesh.Appearance);
        Assert.Equal(speed, MeasureSpeed(), 0.01f);

        float MeasureSpeed()
        {
            Vector3 from = walker.Position;
            _field.Run(0.2f);
            return Vector3.Distance(from, walker.Position) / 0.2f;
        }
    }

    [Fact]
    public void Freezing_a_frozen_enemy_sets_the_remaining_time()
    {
        Enemy walker = _field.Add(Zombies.Walker);
        walker.Dot.TryStart(duration: 4, damagePerSecond: 0, imposeDamage: 0);
        _field.Run(2.5f);
        walker.Dot.TryStart(duration: 2, damagePerSecond: 0, imposeDamage: 0);
        _field.Run(1.9f);
        Assert.True(walker.Dot.IsActive);
        _field.Run(0.2f);
        Assert.False(walker.Dot.IsActive);
    }

    [Fact]
    public void Destroying_a_frozen_enemy_ends_the_freeze_and_removes_it_from_the_manager()
    {
        Enemy walker = _field.Add(Zombies.Walker);
        walker.Dot.TryStart(duration: 10, damagePerSecond: 4, imposeDamage: 0);
        _field.Run(0.1f);
        walker.Object.Destroy();
        _field.Run(2.5f);
        Assert.False(walker.Dot.IsActive);
        Assert.Empty(_field.Enemies.ActiveEnemies);
    }

    [Fact]
    public void The_hit_that_breaks_a_shield_does_not_damage_the_enemy()
    {
        var giant = (EnemyShieldBig)_field.Add(Giants.ShieldGiant);
        Shield shield = giant.shield!;
        float health = giant.Stats.Health;
        shield.TakeDamage(new DamageArgs(health * 0.29f, default));
        Assert.True(shield.IsActive());
        shield.TakeDamage(new DamageArgs(1000, default));
        _field.Run(0.1f);
        Assert.Equal((false, health), (shield.Exists(), giant.Stats.Health));
        Assert.Equal(3, _field.Game.Scenes.Active.Roots.ToArray().Count(root => root.Name.StartsWith("piece", StringComparison.Ordinal)));
    }

    [Theory]
    [InlineData("enemy/siege-bug", 25, 31)]          // finds targets at a distance of 30
    [InlineData("enemy/alpha-raptor", 6.7f, 8.6f)]
    [InlineData("enemy/burrower", 8.3f, 10.1f)]
    public void Large_enemies_that_attack_from_the_same_side_stand_beside_each_other(string id, float nearest, float farthest)
    {
        Victim victim = _field.AddVictim(20);
        Enemy[] enemies = [.. new[] { -25, -35, -45 }.Select(x => _field.Add(Discovery.Enemies.Single(kind => kind.Id == id), x))];
        _field.Run(15);
        Assert.True(victim.Lost > 0);
        Assert.All(enemies, enemy => Assert.InRange(Vector3.Distance(enemy.Position, victim.Transform.Position), nearest, farthest));
        Assert.All(enemies, enemy => Assert.All(enemies.Where(other => other != enemy), other => Assert.True(Vector3.Distance(enemy.Position, other.Position) > 2.5f)));
    }

    [Fact]
    public void Walking_and_attacking_enemies_allocate_nothing()
    {
        for (int i = 0; i < 5; i++)
            _field.AddVictim(0, (i * 15) - 30);
        for (int i = 0; i < 100; i++)
            _field.Add(i % 2 == 0 ? Zombies.Walker : Zombies.Long, -8 - (i / 20 * 4), (i % 20 * 3.5f) - 35);
        _field.Run(4);
        Allocations.AssertNone(() => _field.Run(1));
    }

    [Fact]
    public void EnemyMover_stops_at_the_destination()
    {
        EnemyMover mover = _field.Game.Scenes.Active.Add("Mover", o => o.Add(new EnemyMover())).Get<EnemyMover>()!;
        Enemy walker = _field.Add(Zombies.Walker);
        walker.Shock(10);                               // stops its own movement
        mover.AddEnemy(walker, Battlefield.At(0, 3), 10);
        _field.Run(0.2f);
        Assert.False(mover.DestinationReached(walker));
        Assert.Equal(2, walker.Position.Z, 0.01f);
        _field.Run(0.2f);
        Assert.True(mover.DestinationReached(walker));
        walker.Object.Destroy();
        _field.Run(0.1f);
        Assert.False(mover.DestinationReached(walker));
    }

    [Fact]
    public void EnemyPath_leads_an_enemy_straight_to_its_end()
    {
        Enemy walker = _field.Add(Zombies.Walker);
        EnemyPath path = walker.Object.Add(new EnemyPath());
        path.GetPath(Battlefield.At(5, 5), Battlefield.At(5, 25));
        Assert.Equal((Battlefield.At(5, 5), true, true), (walker.Position, path.hasPath, path.DestinationReached(path.nextLocation)));
        path.NextDestination();
        Assert.Equal((Battlefield.At(5, 25), false), (path.nextLocation, path.DestinationReached(path.nextLocation)));
        Assert.InRange(walker.Transform.Forward.Z, 0.01f, 1);
        path.NextDestination();
        Assert.False(path.hasPath);
    }
}
