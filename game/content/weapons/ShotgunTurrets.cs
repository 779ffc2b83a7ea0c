using static TurretTemplates;

/// <summary>Templates of the shotguns.</summary>
public static class ShotgunTurrets
{
    public static Template Base => Turret("shotgun-1", () => Turrets.Shotguns[0], radius: 32, turn: 4, delay: 1.5f,
        body => Arm(new Shotgun1 { coneWidth = 31 }, body));

    public static Template Left => Turret("shotgun-2", () => Turrets.Shotguns[1], radius: 32, turn: 4, delay: 1.5f,
        body => Arm(new Shotgun2 { coneWidth = 41, minBulletsPerShot = 9, maxBulletsPerShot = 12 }, body));

    public static Template Right => Turret("shotgun-3", () => Turrets.Shotguns[2], radius: 34, turn: 4, delay: 1.5f,
        body => Arm(new Shotgun3 { coneWidth = 31 }, body));

    private static Shotgun1 Arm(Shotgun1 gun, GunBody body)
    {
        gun.projectilePrefab = TurretBullets.Pellet;
        (gun.spread, gun.coneLength) = (6, 55);
        (gun.shootVFXS, gun.skillVFXS) = (body.AtEachMuzzle(BulletShots.ShotgunMuzzle), body.AtEachMuzzle(BulletShots.ShotgunBlast));
        (gun.shootSFX, gun.skillSFX) = (TurretSounds.Shotgun, TurretSounds.ShotgunSkill);
        return gun;
    }
}
