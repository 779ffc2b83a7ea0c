using static TurretTemplates;

/// <summary>Templates of the rocket launchers.</summary>
public static class RocketTurrets
{
    public static Template Base => Turret("rockets-1", () => Turrets.RocketLaunchers[0], radius: 75, turn: 3, delay: 3.6f,
        body => Arm(new RocketLauncher1 { rocketDelay = 0.2f }, body, RocketProjectiles.Rocket, RocketProjectiles.Splitting1));

    public static Template Left => Turret("rockets-2", () => Turrets.RocketLaunchers[1], radius: 78, turn: 3, delay: 3.4f,
        body => Arm(new RocketLauncher2 { rocketDelay = 0.15f }, body, RocketProjectiles.Rocket, RocketProjectiles.Splitting2));

    public static Template Right => Turret("rockets-3", () => Turrets.RocketLaunchers[2], radius: 80, turn: 3, delay: 2.3f,
        body => Arm(new RocketLauncher3 { rocketDelay = 0.15f }, body, RocketProjectiles.Lobbed, RocketProjectiles.Barrage));

    private static RocketLauncher Arm(RocketLauncher gun, GunBody body, Template rocket, Template skill)
    {
        (gun.projectilePrefab, gun.skillProjectile) = (rocket, skill);
        gun.barrel = body.Part("barrel");
        gun.shootVFX = [.. Enumerable.Range(0, body.Model.Muzzles).Select(tube => body.Muzzle(tube).Attach(RocketShots.Muzzle))];
        (gun.shootSFX, gun.skillSFX) = (TurretSounds.Rocket, TurretSounds.RocketSkill);
        return gun;
    }
}
