using Orvane.Duskmere.Gameplay;

namespace Tests.Weapons;

/// <summary>Behaviour that all guns and all bullets share.</summary>
public sealed class GunAndBulletTests : RangeTests
{
    [Theory]
    [InlineData(0, 41.4f, true)]            // the radius of its collider is 1.5
    [InlineData(0, 41.5f, false)]
    [InlineData(30, 66, false)]             // in range, but off screen
    public void A_gun_fires_only_at_visible_enemies_in_range(float gunX, float enemyX, bool fires)
    {
        CountingGun gun = AddGun(gunX, degreesOff: 0);
        AddDummy(enemyX);
        Field.Run(0.5f);
        Assert.Equal(fires ? 1 : 0, gun.Shots);
    }

    [Fact]
    public void A_gun_turns_before_firing_if_it_is_off_by_two_degrees()
    {
        AddDummy(30);
        CountingGun gun = AddGun(0, degreesOff: 2);
        Game.RunFrames();
        Assert.Equal(0, gun.Shots);
        Game.RunFrames();
        Assert.Equal(1, gun.Shots);
    }

    [Fact]
    public void Overlapping_buffs_each_last_their_own_duration()
    {
        CountingGun gun = AddGun(0, 0);
        var seen = new List<(float Damage, float Delay)>();
        for (int second = 0; second < 4; second++)
        {
            if (second < 2)
            {
                EventManager.Instance!.DamageIncrease(50, 1.9f);
                EventManager.Instance.Rampage(1.9f);
            }
            seen.Add((gun.damage, gun.shootDelay));
            Field.Run(1);
        }
        Assert.Equal([(15, 0.5f), (20, 0.5f), (15, 0.5f), (10, 1)], seen);
    }

    [Theory]
    [InlineData(60)]
    [InlineData(144)]
    public void The_main_gun_fires_ten_times_per_second_at_equal_intervals(int framesPerSecond)
    {
        MainGun gun = PlayerGuns.Gatling.Instantiate(Battlefield.At(40, 20) + (2 * Vector3.UnitY), Quaternion.Identity).Get<MainGun>()!;
        Game.RunFrames();
        ObjectPools.Fill(gun.projectilePrefab!, 1);
        var frames = new List<long>();
        ObjectPools.Pools[gun.projectilePrefab!].Got += (_, _) => frames.Add(Game.Clock.Frame);
        for (int frame = 0; frame < 3 * framesPerSecond; frame++)
        {
            gun.ShootManual(Battlefield.At(0, 0));
            Game.RunFrame(1f / framesPerSecond);
        }
        Assert.InRange(frames.Count, 30, 31);
        Assert.Single(frames.Zip(frames.Skip(1), (one, next) => next - one).Distinct());
    }

    [Theory]
    [InlineData(false, 11, 30)]
    [InlineData(true, 0, 0)]
    public void The_main_gun_can_be_fired_by_its_controls_unless_it_is_disabled(bool isDisabled, int shots, float turned)
    {
        MainGun gun = PlayerGuns.Gatling.Instantiate(Battlefield.At(0, 0) + (2 * Vector3.UnitY), Quaternion.Identity).Get<MainGun>()!;
        Game.RunFrames();
        ObjectPools.Fill(gun.projectilePrefab!, 1);
        int fired = 0;
        ObjectPools.Pools[gun.projectilePrefab!].Got += (_, _) => fired++;
        gun.Disable(isDisabled);
        for (int frame = 0; frame < 50; frame++)
        {
            gun.ShootAndRotate(30 / gun.rotateSpeed);
            Game.RunFrames();
        }
        gun.Fire(Battlefield.At(9, 9));
        Assert.Equal(shots, fired);
        Assert.Equal(turned, Angles.Signed(Vector3.UnitZ, gun.turret.Transform.Forward, Vector3.UnitY), 0.1f);
    }

    [Fact]
    public void The_skill_of_a_shotgun_fires_one_pellet_per_degree_of_an_odd_cone()
    {
        var gun = (Shotgun3)AddReadyTurret("Double Shotgun");
        gun.coneWidth = 30;
        ObjectPools.Fill(gun.projectilePrefab!, 1);
        int pellets = 0;
        ObjectPools.Pools[gun.projectilePrefab!].Got += (_, _) => pellets++;
        TurretRange.Cast(gun, Battlefield.At(-20, 0));
        Game.Run(3);
        Assert.Equal((31, 2 * 2 * 31), (gun.coneWidth, pellets));           // two cones from each barrel
    }

    [Fact]
    public void Enemy_between_gun_and_muzzle_is_hit_immediately()
    {
        Enemy enemy = AddDummy(3);
        Game.RunFrames();
        Assert.True(ObjectPools.IsInPool(Fire(gunX: 0, muzzleX: 6)));
        Assert.Equal(7, enemy.Lost());
    }

    [Fact]
    public void A_bullet_hits_once_in_a_long_frame_and_is_returned_to_its_pool_once_per_shot()
    {
        Enemy first = AddDummy(3), second = AddDummy(5);
        ObjectPools.Fill(MainGunBullets.Tracer, 1);
        ObjectPool pool = ObjectPools.Pools[MainGunBullets.Tracer];
        int returns = 0;
        pool.Returned += (_, _) => returns++;
        for (int shot = 0; shot < 3; shot++)
        {
            Fire(0, 0);
            Game.RunFrame(4 * HeadlessGame.FrameLength);
        }
        Assert.Equal((21, 0, 3, 1), (first.Lost(), second.Lost(), returns, pool.CreatedInstancesCount));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Bullets_destroy_a_shield_before_its_carrier_and_its_pieces_are_removed_later(bool isCrab)
    {
        var carrier = (WalkingEnemy)Field.Add(isCrab ? Crabs.Green : Giants.ShieldGiant, x: 20);
        carrier.MoveSpeedScaler["test"] = 0;
        carrier.Transform.LookAlong(-Vector3.UnitX);
        int shots = 0;
        for (; carrier.shield!.IsActive() && shots < 99; shots++)
        {
            Fire(0, 0);
            Field.Run(0.3f);
        }
        Assert.Equal(((int)MathF.Ceiling(carrier.Stats.MaxHealth * 0.3f / 7), 0), (shots, carrier.Lost()));
        Fire(0, 0);
        Field.Run(10);
        Assert.Equal(7, carrier.Lost());
        SceneObject[] pieces = [.. Game.Scenes.Active.Roots.Where(root => root.Name.StartsWith("piece", StringComparison.Ordinal))];
        Assert.True(pieces.Length >= 2);
        Assert.Equal(GroundPlane.Height, pieces.Min(piece => piece.Get<Collider>()!.Bounds.Min.Y), 0.3f);           // other pieces may lie on top
        Assert.All(pieces, piece => Assert.True(piece.Get<Body>()!.IsAsleep));
        Field.Run(4);
        Assert.All(pieces, piece => Assert.False(piece.Exists()));
    }

    private static Bullet Fire(float gunX, float muzzleX)
    {
        Vector3 up = 2 * Vector3.UnitY;
        var bullet = (Bullet)ProjectileFactory.Instance.GetProjectile(MainGunBullets.Tracer, Battlefield.At(muzzleX, 0) + up, Quaternion.Identity);
        bullet.Init(Battlefield.At(gunX, 0) + up, Vector3.UnitX, damage: 7, moveSpeed: 100);
        return bullet;
    }

    /// <summary>Adds a gun that faces +x, and runs one frame.</summary>
    private CountingGun AddGun(float x, float degreesOff)
    {
        CountingGun gun = Template.Of("gun", o => o.Add(new CountingGun { turret = o, firePoints = [o] }))
            .Instantiate(Battlefield.At(x, 0), Rotations.FromAngles(0, 90 + degreesOff, 0)).Get<CountingGun>()!;
        Game.RunFrames();
        return gun;
    }

    private sealed class CountingGun : Gun
    {
        public int Shots { get; private set; }

        protected override void InitStats() => (damage, shootDelay) = (10, CalculateShootDelay());

        protected override void Shoot(Vector3 target, Enemy? enemy) => Shots++;
    }
}
