namespace Tests.Weapons;

public sealed class IceAndRocketTurretTests : RangeTests
{
    [Theory]
    [InlineData("Rocket Launcher", 4)]
    [InlineData("Rocket Rack", 6)]
    public void The_rest_of_a_salvo_flies_to_the_last_position_of_its_target(string name, int tubes)
    {
        Enemy target = AddDummy(10), neighbour = AddDummy(-10.5f);
        Gun gun = FireTwoRockets(name, afterFirst: () => target.Transform.Position = Battlefield.At(-10, 0));
        target.Object.Destroy();
        Game.Run(2.5f);
        Assert.Equal(tubes * gun.damage, neighbour.Lost(), 0.1f);
    }

    [Theory]
    [InlineData(true, 10)]
    [InlineData(false, 0)]
    public void The_battery_turns_to_the_next_enemy_or_stops_firing(bool isAnotherThere, int remaining)
    {
        Enemy target = AddDummy(0);
        if (isAnotherThere)
            AddDummy(0, z: 25);
        Gun gun = FireTwoRockets("Rocket Battery");
        var rockets = new HashSet<Fireball>(Present<Fireball>());
        target.Kill();
        for (int frame = 0; frame < 200; frame++)
        {
            Game.RunFrames();
            rockets.UnionWith(Present<Fireball>());
        }
        Assert.Equal((2 + remaining, remaining), (rockets.Count, rockets.Count(rocket => rocket.Transform.Position.Z > 15)));
        Assert.Equal(isAnotherThere, gun.IsLookingAtPos(Battlefield.At(0, 25)));
    }

    [Theory]
    [InlineData("Rocket Rack")]
    [InlineData("Rocket Battery")]
    public void Starting_an_aim_stops_a_salvo(string name)
    {
        AddDummy(-20);
        Gun gun = FireTwoRockets(name);
        gun.mySlot!.Press();
        gun.TargetChanged(Battlefield.At(0, 30));
        Game.RunFrames(240);
        Assert.Equal(2, Present<MissileBase>().Count() + Present<Fireball>().Count());
    }

    [Fact]
    public void A_failed_skill_shot_does_not_change_the_next_normal_shot()
    {
        var gun = (IceCannon)AddTurret("Glacier Cannon", x: 40);
        Game.RunFrames();
        gun.skillProjectile = Template.Of("test/broken", _ => { });
        gun.Ability(Battlefield.At(0, 0));
        Assert.Single(Game.TakeErrors());

        gun.ShootManual(new Vector3(0, 12.5f, 0));
        Bullet shot = Assert.Single(Present<Bullet>());
        Assert.Equal((gun.damage, gun.firePoints[0].Transform.Position.Y), (shot.Damage, shot.Transform.Position.Y));
    }

    [Fact]
    public void Wave_hits_an_enemy_at_the_muzzle_once()
    {
        Gun gun = AddTurret("Glacier Cannon");
        Enemy enemy = AddDummy(gun.firePoints[0].Transform.Position.X - 0.5f);
        Game.Run(1);
        Assert.Equal(gun.damage, enemy.Lost(), 0.1f);
    }

    [Fact]
    public void A_flight_sound_started_in_the_frame_of_a_pause_plays_after_the_pause()
    {
        var hum = new AudioEvent { AudioClips = [new SoundClip("hum", 1)] };
        PauseStack.Pause();
        Voice voice = HeldSounds.Play(AddDummy(0), hum, loop: false);
        Game.Run(3);
        Assert.True(voice.IsPlaying);
        PauseStack.TryUnpause();
        Game.Run(1.2f);
        Assert.False(voice.IsPlaying);
    }

    private Gun FireTwoRockets(string name, Action? afterFirst = null)
    {
        var gun = (RocketLauncher)AddTurret(name, x: 40);
        Game.Run(gun.rocketDelay * 0.7f);
        afterFirst?.Invoke();
        Game.Run(gun.rocketDelay);
        gun.AutoFire(false);
        return gun;
    }
}
