using Orvane.Duskmere.Gameplay;

namespace Tests.Weapons;

public sealed class BoltTests : RangeTests
{
    private static Template Slowing => Template.Of("test/slowing-bolt", o => o.Add(new CrossbowSlowingBullet { MoveSpeed = 180, slowPercent = -25, slowDuration = 2.5f, Interactions = Layers.Hostile }));

    private static Template Exploding => Template.Of("test/exploding-bolt", o => o.Add(new CrossbowExplodingBullet
    {
        MoveSpeed = 160, explodeDelay = 1.2f, Interactions = Layers.Hostile, explosive = true, explosionRadius = 4, explosionVfxPrefab = Blasts.Fire(4),
    }));

    private static Template Piercing => Template.Of("test/piercing-bolt", o => o.Add(new PiercingBullet { MoveSpeed = 170, MaxLifetime = 0.8f, bulletRadius = 0.7f, Interactions = Layers.Hostile }));

    [Fact]
    public void Two_bolts_slow_an_enemy_once_until_the_second_is_gone()
    {
        Enemy enemy = Field.Add(Zombies.Walker, x: -40);
        float SpeedAfter(float seconds)
        {
            Field.Run(seconds);
            return enemy.MoveSpeedScaler.Multiplier;
        }

        Bullet first = Shoot(Slowing);
        Assert.Equal(0.75f, SpeedAfter(1));
        Shoot(Slowing);
        Assert.Equal(0.75f, SpeedAfter(1));
        Assert.Equal(1.6f, first.Transform.Position.X - enemy.Position.X, 0.1f);            // the bolt moves with the enemy
        Assert.Equal(enemy.Object.Get<ExplicitStuckProjectileY>()!.Y, first.Transform.Position.Y, 0.01f);

        Assert.Equal(0.75f, SpeedAfter(1));
        Assert.True(ObjectPools.IsInPool(first));
        Assert.Equal((1, 2), (SpeedAfter(1), enemy.Lost()));
    }

    [Fact]
    public void An_exploding_bolt_damages_at_its_hit_and_explodes_after_a_delay()
    {
        Enemy carrier = Field.AddStanding(Zombies.Walker, -16), near = Field.AddStanding(Zombies.Walker, -15, 4), far = Field.AddStanding(Zombies.Walker, -15, 7);
        Shoot(Exploding);
        Field.Run(1.25f);
        Assert.Equal((1, 0), (carrier.Lost(), near.Lost()));
        Field.Run(0.1f);
        Assert.Equal((2, 1, 0), (carrier.Lost(), near.Lost(), far.Lost()));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]          // the enemy's object no longer exists
    public void An_exploding_bolt_explodes_at_once_if_its_enemy_dies(bool isDestroyed)
    {
        Enemy carrier = Field.AddStanding(Zombies.Walker, -16), near = Field.AddStanding(Zombies.Walker, -15, 4);
        Shoot(Exploding);
        Field.Run(0.3f);
        if (isDestroyed)
            carrier.Object.Destroy();
        else
            carrier.Kill();
        Game.RunFrames(3);
        Assert.Equal(1, near.Lost());
    }

    [Fact]
    public void Sticking_bolt_without_a_hit_is_removed_after_four_seconds_without_an_explosion()
    {
        Enemy beside = Field.AddStanding(Zombies.Walker, -4, 3);
        Bullet bolt = Shoot(Exploding);
        bolt.MoveSpeed = 1;
        Field.Run(3.9f);
        Assert.False(ObjectPools.IsInPool(bolt));
        Field.Run(0.2f);
        Assert.Equal((true, 0), (ObjectPools.IsInPool(bolt), beside.Lost()));
    }

    [Fact]
    public void A_sticking_bolt_always_hits_a_fast_enemy()
    {
        for (float x = -20; x > -24; x -= 0.1f)
        {
            Enemy runner = Field.Add(Zombies.Runner, x);
            Shoot(Slowing);
            Field.Run(0.2f);
            Assert.Equal(1, runner.Lost());
            runner.Kill();
        }
    }

    [Fact]
    public void A_piercing_bolt_damages_each_enemy_once_per_shot()
    {
        Enemy[] row = [Field.AddStanding(Zombies.Walker, -10), Field.AddStanding(Zombies.Walker, -10.5f, 2), Field.AddStanding(Giants.Brute, -30), Field.AddStanding(Zombies.Walker, -30, 6)];
        Bullet first = Shoot(Piercing);
        Field.Run(1);
        Assert.Equal([1, 1, 1, 0], row.Select(enemy => enemy.Lost()));

        Assert.Same(first, Shoot(Piercing));
        Field.Run(1);
        Assert.Equal([2, 2, 2, 0], row.Select(enemy => enemy.Lost()));
    }

    private static Bullet Shoot(Template kind)
    {
        var muzzle = new Vector3(0, 12.5f, 0);
        var bolt = (Bullet)ProjectileFactory.Instance.GetProjectile(kind, muzzle, Quaternion.Identity);
        bolt.Init(muzzle, -Vector3.UnitX, damage: 1);
        return bolt;
    }
}
