namespace Tests.Battle.Troops;

public sealed class TroopTests : IDisposable
{
    private readonly Field _field = new();

    public void Dispose() => _field.Dispose();

    [Fact]
    public void A_troop_chases_its_target_and_stops_in_reach_of_its_weapon()
    {
        Ally troop = Add(global::Troops.Rifleman, x: 40);
        (troop.MoveSpeed, troop.AttackRange) = (10, 18);
        Enemy enemy = TurretRange.AddDummy(Battlefield.At(10, 0));
        troop.CurrentTarget = enemy;
        _field.Run(0.5f);
        Assert.InRange(troop.Position.X, 34.5f, 35.5f);             // moves at 10 units per second without a target in range
        Assert.True(troop.IsMoving);
        _field.Run(2);
        Assert.InRange(enemy.DistanceTo(troop.Position), 17.7f, 18);
        Assert.False(troop.IsMoving);
        Assert.True(enemy.Lost() > 0);
    }

    [Fact]
    public void The_next_attack_starts_after_the_cooldown()
    {
        Ally troop = Add(global::Troops.Rifleman, x: 10);
        WeaponBase weapon = troop.Weapons[0];
        weapon.CooldownDuration = 2.5f;
        TurretRange.AddDummy(Battlefield.At(0, 0));
        List<double> starts = [], ends = [];
        for (bool was = false; _field.Game.Clock.Now < 12; was = weapon.IsAttacking)
        {
            _field.Game.RunFrames();
            if (weapon.IsAttacking != was)
                (was ? ends : starts).Add(_field.Game.Clock.Now);
        }
        Assert.True(starts.Count >= 3);
        Assert.All(starts.Skip(1).Zip(ends), pause => Assert.InRange(pause.First - pause.Second, 2.5, 2.6));
    }

    [Fact]
    public void A_troop_killed_during_a_burst_stops_firing_and_is_removed_after_three_seconds()
    {
        var squad = new AlliesGroup();
        _field.Game.Scenes.Active.Add("Squad", o => o.Add(squad));
        Ally troop = Add(global::Troops.Minigunner);
        squad.AddTroops([troop]);
        TurretRange.AddDummy(Battlefield.At(-10, 0));
        ObjectPools.Fill(TurretBullets.Dash, 1);
        int fired = 0;
        ObjectPools.Pools[TurretBullets.Dash].Got += (_, _) => fired++;
        while (fired < 3)
            _field.Game.RunFrames();

        troop.Health.TakeDamage(new DamageArgs(1000, troop.Position - Vector3.UnitX));
        Assert.Empty(squad.Troops);
        Assert.Null(AllyManager.Instance!.ClosestAlly(troop.Position, 100));
        Assert.False(((RangedAlly)troop).weapon!.IsActive);
        _field.Run(1.5f);
        Assert.Equal(3, fired);
        Assert.False(squad.Exists());
        Assert.True(troop.Exists());            // the body remains after the squad has been removed
        _field.Run(1.6f);
        Assert.False(troop.Exists());
    }

    [Theory]
    [InlineData(true, "Walker")]
    [InlineData(false, "near")]
    public void A_troop_attacks_enemies_before_bases_and_the_nearer_base_before_the_other(bool withEnemy, string expected)
    {
        Ally troop = Add(global::Troops.Rifleman);
        EnemyBases.Hive.Instantiate(Battlefield.At(-17, 0), Quaternion.Identity).Name = "far";
        EnemyBases.Hive.Instantiate(Battlefield.At(16, 0), Quaternion.Identity).Name = "near";
        if (withEnemy)
            TurretRange.AddDummy(Battlefield.At(17, 0)).Object.Name = "Walker";
        _field.Game.RunFrames();
        Assert.Equal(expected, ((Component)troop.FindTarget()!).Object.Name);
    }

    [Theory]
    [InlineData(nameof(global::Troops.Rifleman), 1)]
    [InlineData(nameof(global::Troops.FlameTrooper), 1)]
    [InlineData(nameof(global::Troops.HeavyWalker), 1)]
    [InlineData(nameof(global::Troops.HeavyWalker), 4.5f)]          // between its barrels
    public void A_troop_turns_to_an_enemy_that_touches_it_and_hurts_it(string name, float distance)
    {
        Add((Template)typeof(global::Troops).GetProperty(name)!.GetValue(null)!);
        Enemy enemy = TurretRange.AddDummy(Battlefield.At(distance, 0));
        _field.Run(5);
        Assert.True(enemy.Lost() > 0);
    }

    [Fact]
    public void Two_medics_heal_each_other_and_a_lone_one_not_itself()
    {
        Ally one = Add(global::Troops.Medic), other = Add(global::Troops.Medic, x: 6), alone = Add(global::Troops.Medic, x: 30);
        Ally[] all = [one, other, alone];
        all.ForEach(troop => troop.Health.TakeDamage(new DamageArgs(30, default)));
        _field.Run(2);
        Assert.Equal([40, 40, 20], all.Select(troop => MathF.Round(troop.Health.CurrentHealth)));       // 10 per second
        _field.Run(2);
        Assert.Equal([50, 50, 20], all.Select(troop => MathF.Round(troop.Health.CurrentHealth)));
    }

    [Fact]
    public void Only_enemies_in_the_cone_burn()
    {
        Enemy inside = TurretRange.AddDummy(Battlefield.At(-7, 0)), beside = TurretRange.AddDummy(Battlefield.At(-4, 6));
        Add(global::Troops.FlameTrooper);
        _field.Run(3);
        Assert.True(inside.IsBurning() && inside.Lost() > 0);
        Assert.Equal(0, beside.Lost());
    }

    private static Ally Add(Template kind, float x = 0)
    {
        Ally troop = kind.Instantiate(Battlefield.At(x, 0), Rotations.FromAngles(0, -90, 0)).Get<Ally>()!;
        troop.TargetPosition = troop.Position;
        return troop;
    }
}
