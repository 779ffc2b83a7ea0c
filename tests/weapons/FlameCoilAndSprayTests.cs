namespace Tests.Weapons;

public sealed class FlameCoilAndSprayTests : RangeTests
{
    [Theory]
    [InlineData(130, false)]
    [InlineData(210, true)]
    public void Enemy_at_40_degrees_burns_only_in_a_wide_flame(float width, bool burns)
    {
        var gun = (FlameThrower1)AddReadyTurret("Flame Thrower");
        gun.normalFlameWidth = width;
        AddDummy(-10);
        Enemy aside = AddDummy(-15.3f, 12.9f);
        Game.Run(1);
        Assert.Equal(burns, aside.Lost() > 0);
    }

    [Theory]
    [InlineData("Flame Thrower", 1)]
    [InlineData("Flame Thrower", 1.7f)]
    [InlineData("Furnace", 1.7f)]
    public void Flame_reaches_every_enemy_in_range_also_with_upgrades(string name, float upgrade)
    {
        Gun gun = AddTurret(name, x: 20);
        gun.AttackRangeScaler["test"] = upgrade;
        Enemy enemy = AddDummy(20 - gun.CurrentShootRadius - 1);           // the radius of its collider is 1.5
        Game.Run(2);
        Assert.True(enemy.Lost() > 0);
    }

    [Fact]
    public void A_flame_and_its_sound_end_when_the_weapons_are_disabled()
    {
        var gun = (FlameThrower1)AddReadyTurret("Flame Thrower");
        Enemy enemy = AddDummy(-10);
        Game.Run(1);
        Assert.Equal(1, Game.Voices.PlayingCount);

        EventManager.WeaponsDisabler.Activate();
        float lost = enemy.Lost();
        Game.Run(0.5f);
        Assert.Equal((lost, false, 0), (enemy.Lost(), gun.flames[0].IsPlaying, Game.Voices.PlayingCount));
    }

    [Theory]
    [InlineData(10, false, 1)]
    [InlineData(20, false, 0)]
    [InlineData(10, true, 0)]
    public void Chain_lightning_jumps_only_from_living_enemies_to_near_ones_and_never_back(float apart, bool firstGoes, int secondHits)
    {
        Gun gun = AddReadyTurret("Chain Coil");
        Enemy first = AddDummy(-20), second = AddDummy(-20, apart);
        Game.Run(1.48f);
        if (firstGoes)
            first.Object.Destroy();
        Game.Run(0.4f);
        Assert.Equal((1, secondHits, false), (Hits(first), Hits(second), gun.shooting));

        int Hits(Enemy enemy) => (int)MathF.Round(enemy.Lost() / gun.damage);
    }

    [Theory]
    [InlineData("Tesla Coil", false, 0.8f)]
    [InlineData("Tesla Coil", true, 0.8f)]         // a second shot has already been requested
    [InlineData("Storm Coil", false, 0.1f)]
    public void Starting_an_aim_cancels_the_charge_and_its_sound(string name, bool isRampage, float tapAt)
    {
        Gun gun = AddReadyTurret(name);
        if (isRampage)
            gun.OnRampage(10);
        Enemy enemy = AddDummy(-10);
        Game.Run(tapAt);

        gun.mySlot!.Press();
        Game.RunFrames();
        gun.mySlot.Press();
        Game.Run(0.45f);
        Assert.Equal(0, Game.Voices.PlayingCount);          // the sound of a charge that goes on would still play
        Game.Run(0.3f);
        Assert.Equal(0, enemy.Lost());
        Game.Run(gun.baseShootDelay + 1.1f);
        Assert.True(enemy.Lost() > 0);
    }

    [Fact]
    public void The_skill_of_a_machine_gun_fires_ten_volleys_per_second()
    {
        var gun = (MachineGun1)AddReadyTurret("Machine Gun");
        gun.skillProjectile = Template.Of("test/bullet", o => o.Add(new Bullet()));
        ObjectPools.Fill(gun.skillProjectile, 1);
        int volleys = 0;
        ObjectPools.Pools[gun.skillProjectile].Got += (_, _) => volleys++;
        TurretRange.Cast(gun, default);
        Game.Run(gun.skillDuration + 1);
        Assert.Equal(MathF.Ceiling(10 * gun.skillDuration), volleys);
    }

    [Fact]
    public void The_skill_of_the_magma_cannon_plays_its_sound_once()
    {
        var gun = (AimedGun)AddReadyTurret("Magma Cannon");
        gun.AutoFire(false);
        gun.skillSFX = new AudioEvent { AudioClips = [new SoundClip("eruption", 60)] };
        TurretRange.Cast(gun, Battlefield.At(-20, 0));
        Game.Run(15);
        Assert.Equal(1, Game.Voices.PlayingCount);
    }

    [Fact]
    public void The_sound_of_the_toxic_sprayer_ends_with_its_turret()
    {
        Gun gun = AddReadyTurret("Toxic Sprayer");
        TurretRange.Cast(gun, Battlefield.At(-20, 0));
        Game.Run(3);
        Assert.Equal(1, Game.Voices.PlayingCount);
        gun.Object.Destroy();
        Game.RunFrames(2);
        Assert.Equal(0, Game.Voices.PlayingCount);
    }
}
