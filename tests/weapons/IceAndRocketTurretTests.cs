namespace Tests.Weapons;

public sealed class IceAndRocketTurretTests : RangeTests
{
    private const int Ice = 6, Rockets = 8;

    [Theory]
    [InlineData(0, 4)]
    [InlineData(1, 6)]
    public void The_rest_of_a_salvo_flies_to_where_its_target_was(int form, int tubes)
    {
        Enemy target = Dummy(-10), neighbour = Dummy(-10.5f);
        Gun gun = FireTwoRockets(form);
        target.Object.Destroy();
        Game.Run(2.5f);
        Assert.Equal(tubes * gun.damage, neighbour.Lost(), 0.1f);
    }

    [Theory]
    [InlineData(true, 10)]
    [InlineData(false, 0)]
    public void The_battery_turns_to_the_next_enemy_or_holds_its_fire(bool isAnotherThere, int rest)
    {
        Enemy target = Dummy(0);
        if (isAnotherThere)
            Dummy(0, z: 25);
        FireTwoRockets(form: 2);
        var rockets = new HashSet<Fireball>(Flying<Fireball>());
        target.Kill();
        for (int frame = 0; frame < 200; frame++)
        {
            Game.RunFrames();
            rockets.UnionWith(Flying<Fireball>());
        }
        Assert.Equal((2 + rest, rest), (rockets.Count, rockets.Count(rocket => rocket.Transform.Position.Z > 15)));
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void A_salvo_stops_when_the_head_turns_to_the_aim(int form)
    {
        Dummy(-20);
        Gun gun = FireTwoRockets(form);
        gun.mySlot!.Press();
        gun.TargetChanged(Battlefield.At(0, 30));
        Game.RunFrames(240);
        Assert.Equal(2, Flying<MissileBase>().Count() + Flying<Fireball>().Count());
    }

    [Fact]
    public void A_skill_shot_that_fails_does_not_change_the_next_ordinary_one()
    {
        var gun = (IceCannon)Turret(Ice, form: 2);
        Game.RunFrames();
        gun.skillProjectile = Template.Of("test/broken", _ => { });
        Assert.ThrowsAny<Exception>(() => gun.Ability(Battlefield.At(0, 0)));

        gun.ShootManual(new Vector3(0, 12.5f, 0));
        Bullet shot = Assert.Single(Flying<Bullet>());
        Assert.Equal((gun.damage, gun.firePoints[0].Transform.Position.Y), (shot.Damage, shot.Transform.Position.Y));
    }

    [Theory]
    [InlineData(0, false)]
    [InlineData(2, true)]
    public void Only_the_wave_of_ice_hurts_the_carrier_of_a_shield(int form, bool isHurt)
    {
        Enemy giant = TurretRange.AddDummy(Battlefield.At(10, 0), Giants.ShieldGiant);
        int hits = 0;
        ((WalkingEnemy)giant).shield!.DamageValidation.AddHandler(0, _ => hits++);
        Turret(Ice, form);
        Game.Run(1);
        Assert.Equal((1, isHurt), (hits, giant.Lost() > 0));
    }

    private static Enemy Dummy(float x, float z = 0) => TurretRange.AddDummy(Battlefield.At(x, z));

    private static Gun Turret(int family, int form) => TurretRange.AddTurret(TurretRange.FormsOf(family)[form], Battlefield.At(40, 0));

    private IEnumerable<T> Flying<T>() where T : Component => Game.Scenes.Active.Roots.Select(root => root.Get<T>()).OfType<T>();

    private Gun FireTwoRockets(int form)
    {
        var gun = (RocketLauncher)Turret(Rockets, form);
        Game.Run(gun.rocketDelay * 1.7f);
        gun.AutoFire(false);
        return gun;
    }
}
