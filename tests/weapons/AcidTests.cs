namespace Tests.Weapons;

public sealed class AcidTests : RangeTests
{
    [Fact]
    public void An_enemy_stays_poisoned_for_three_seconds_after_leaving_a_pool_and_takes_double_damage()
    {
        Enemy inside = Field.AddStanding(Zombies.Long, 8), outside = Field.AddStanding(Zombies.Long, 12);
        Appearance healthy = inside.mesh!.Appearance;
        PoisonPool pool = PoisonProjectiles.Pool.Instantiate(Battlefield.At(0, 0), Quaternion.Identity).Get<PoisonPool>()!;
        pool.Set(new { radius = 9f, duration = 3f });
        pool.Init(dps: 1);
        Field.Run(1);
        inside.Transform.Position = Battlefield.At(30, 0);

        Field.Run(2.9f);
        Assert.Equal((inside.Effects.PoisonedAppearance, 4), (inside.mesh.Appearance, Hit(inside, 2)));
        Field.Run(0.4f);
        Assert.Equal((healthy, 2), (inside.mesh.Appearance, Hit(inside, 2)));
        Assert.Equal(4 + 2 + 4, inside.Lost(), 0.26f);
        Assert.Equal(0, outside.Lost());
    }

    /// <param name="later">Time since the impact, as a share of the pool's duration.</param>
    [Theory]
    [InlineData(false, 0.3f, false)]
    [InlineData(true, 0.3f, true)]
    [InlineData(true, 1.07f, false)]
    public void A_drop_poisons_enemies_at_its_impact_and_a_pool_also_later_ones(bool leavesPool, float later, bool isPoisoned)
    {
        Enemy struck = Field.AddStanding(Zombies.Walker, -50);
        PoisonGunProjectile drop = (leavesPool ? PoisonProjectiles.Drop2 : PoisonProjectiles.Drop1).Instantiate(Battlefield.At(0, 0), Quaternion.Identity).Get<PoisonGunProjectile>()!;
        drop.SetStats(-Vector3.UnitX, struck.Position, damage: 2);

        Field.Run(1.1f);
        Assert.Equal((false, 2), (drop.Exists(), struck.Lost()));
        Field.Run(later * PoisonProjectiles.Pool.Sample.Get<PoisonPool>()!.duration);
        Enemy late = Field.AddStanding(Zombies.Walker, -50, 4);
        Field.Run(0.5f);
        Assert.Equal(isPoisoned, late.Lost() > 0);
        Field.Run(9);
        Assert.Empty(Present<PoisonPool>());
    }

    private static float Hit(Enemy enemy, float damage)
    {
        float before = enemy.Lost();
        enemy.TakeDamage(new DamageArgs(damage, enemy.Position));
        return enemy.Lost() - before;
    }
}
