using Orvane.Duskmere.Gameplay;

namespace Tests.Weapons;

public sealed class ProjectileExtensionTests : RangeTests
{
    private static readonly Vector3 s_muzzle = new(-20, 12.5f, 0);

    private static Template Wave => Template.Of("test/wave", o =>
    {
        o.Add(new Bullet
        {
            CollisionChecker = o.Add(new ProjEx_BoxCastCollisionDetector { BoxSize = new Vector3(12, 4, 6) }),
            Interactions = Layers.Enemies, ReleaseOnHit = false, SnapToHitPoint = false, MaxLifetime = 1,
        });
        o.Add(new ProjEx_SizeOverLifetime { SizeOverLifetime = age => 0.2f + (0.8f * age) });
    });

    private static Template Bomb => Template.Of("test/bomb", o =>
    {
        var mover = o.Add(new ProjEx_ParabolaMover { parabolaAngle = 45 });
        o.Add(new Bullet { Mover = mover, CollisionChecker = mover, Interactions = LayerMask.Of(Layers.Ground), explosive = true, explosionRadius = 3 });
    });

    private static Template Rocket => Template.Of("test/rocket", o =>
    {
        var mover = o.Add(new ProjEx_MissileMover { rotateSpeed = 10, maxHitOffset = 1 });
        o.Add(new Bullet { Mover = mover, CollisionChecker = mover, explosive = true, explosionRadius = 5, MaxLifetime = 5 });
    });

    [Fact]
    public void A_growing_wave_hits_each_enemy_once_per_shot()
    {
        Victim ahead = Field.AddTarget(-10, 0), nearAside = Field.AddTarget(-15, 5), farAside = Field.AddTarget(15, 5);
        Projectile first = Shoot(Wave, Vector3.UnitX * 40);
        Field.Run(1.5f);
        Assert.Equal((1, 0, 1), (ahead.Lost, nearAside.Lost, farAside.Lost));

        Assert.Same(first, Shoot(Wave, Vector3.UnitX * 40));
        Field.Run(1.5f);
        Assert.Equal((2, 0, 2), (ahead.Lost, nearAside.Lost, farAside.Lost));

        Shoot(Wave, Vector3.UnitX * 40);
        Field.Run(0.5f);
        first.Transform.Position = s_muzzle;
        first.Shoot(Vector3.UnitX * 40);                // fired again without being returned to its pool
        Field.Run(1.5f);
        Assert.Equal((4, 0, 3), (ahead.Lost, nearAside.Lost, farAside.Lost));
    }

    [Theory]
    [InlineData(100, 10.5f)]
    [InlineData(200, 10.5f)]            // the flight takes longer than the lifetime of a normal bullet
    [InlineData(0, 12.5f)]              // at the muzzle
    public void A_shot_on_a_parabola_explodes_once_at_its_target(float distance, float height)
    {
        Victim target = Field.AddTarget(s_muzzle.X + distance, 0);
        Projectile bomb = Shoot(Bomb, Vector3.UnitX * 100, target.Position.WithY(height));
        Field.Run(2.2f);
        Assert.Equal((1, true), (target.Lost, ObjectPools.IsInPool(bomb)));
    }

    [Fact]
    public void A_missile_moves_at_most_one_unit_per_step_and_turns_to_its_target()
    {
        Victim target = Field.AddTarget(10, 20);
        Projectile rocket = Shoot(Rocket, Vector3.UnitY * 200, target.Position);
        Field.Run(0.2f);
        Assert.InRange(Vector3.Distance(rocket.Transform.Position, s_muzzle), 7, 11);
        Field.Run(1.5f);
        Assert.Equal((1, true), (target.Lost, ObjectPools.IsInPool(rocket)));
    }

    [Fact]
    public void A_reused_bullet_has_its_original_speed()
    {
        Template bullet = Template.Of("test/bullet", o => o.Add(new Bullet { MoveSpeed = 100, MaxLifetime = 0.5f }));
        Projectile first = Shoot(bullet, Vector3.UnitX * 7);
        Field.Run(1);
        Assert.Equal((first, 100), (ProjectileFactory.Instance.GetProjectile(bullet), first.MoveSpeed));
    }

    private static Projectile Shoot(Template kind, Vector3 velocity, Vector3 target = default)
    {
        Projectile shot = ProjectileFactory.Instance.GetProjectile(kind, s_muzzle, Quaternion.Identity);
        shot.Damage = 1;
        shot.Object.Get<IProjectileTargetSetter>()?.Target = target;
        shot.Shoot(velocity);
        return shot;
    }
}
