namespace Tests.Weapons;

public class AcidTests
{
    [Fact]
    public void Who_has_left_a_pool_stays_green_for_three_seconds_and_takes_double_damage_meanwhile()
    {
        using var field = new Battle.Field();
        Enemy inside = field.AddStanding(Zombies.Walker, 8), outside = field.AddStanding(Zombies.Walker, 12);
        Look healthy = inside.mesh!.Look;
        PoisonProjectiles.Pool.Instantiate(Battlefield.At(0, 0), Quaternion.Identity).Get<PoisonPool>()!.Init(dps: 1);
        field.Run(1);
        inside.Transform.Position = Battlefield.At(30, 0);

        field.Run(2.9f);
        Assert.Equal((UnitLooks.Poisoned, 4), (inside.mesh.Look, Hit(inside, 2)));
        field.Run(0.4f);
        Assert.Equal((healthy, 2), (inside.mesh.Look, Hit(inside, 2)));
        Assert.Equal(4 + 2 + 4, inside.Lost(), 0.26f);
        Assert.Equal(0, outside.Lost());
    }

    [Theory]
    [InlineData(false, 1, false)]
    [InlineData(true, 1, true)]
    [InlineData(true, 3.2f, false)]
    public void A_drop_poisons_where_it_lands_and_only_a_fresh_pool_those_who_come_later(bool leavesPool, float later, bool isPoisoned)
    {
        using var field = new Battle.Field();
        Enemy struck = field.AddStanding(Zombies.Walker, -50);
        PoisonGunProjectile drop = (leavesPool ? PoisonProjectiles.Drop2 : PoisonProjectiles.Drop1).Instantiate(Battlefield.At(0, 0), Quaternion.Identity).Get<PoisonGunProjectile>()!;
        drop.SetStats(-Vector3.UnitX, struck.Position, damage: 2);

        field.Run(1.1f);
        Assert.Equal((false, 2), (drop.Exists(), struck.Lost()));
        field.Run(later);
        Enemy late = field.AddStanding(Zombies.Walker, -50, 4);
        field.Run(0.5f);
        Assert.Equal(isPoisoned, late.Lost() > 0);
        field.Run(9);
        Assert.DoesNotContain(field.Game.Scenes.Active.Roots.ToArray(), root => root.Get<PoisonPool>() is not null);
    }

    private static float Hit(Enemy enemy, float damage)
    {
        float before = enemy.Lost();
        enemy.TakeDamage(new DamageArgs(damage, enemy.Position));
        return enemy.Lost() - before;
    }
}
