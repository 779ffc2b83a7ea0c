using static TurretTemplates;

/// <summary>Templates of the cannons.</summary>
public static class CannonTurrets
{
    public static Template Base => Turret("cannon-1", () => Turrets.Cannons[0], radius: 55, turn: 3, delay: 1.8f,
        body => Arm(new Cannon1(), body, CannonProjectiles.Shell1, CannonProjectiles.Ball1));

    public static Template Left => Turret("cannon-2", () => Turrets.Cannons[1], radius: 58, turn: 3, delay: 1.6f,
        body => Arm(new Cannon2(), body, CannonProjectiles.Shell2, CannonProjectiles.Ball2));

    public static Template Right => Turret("cannon-3", () => Turrets.Cannons[2], radius: 60, turn: 2.5f, delay: 2.4f,
        body => Arm(new Cannon3(), body, CannonProjectiles.Shell3, CannonProjectiles.Ball3));

    private static Cannon1 Arm(Cannon1 gun, GunBody body, Template shell, Template ball)
    {
        (gun.projectilePrefab, gun.skillProjectile) = (shell, ball);
        gun.shootVFX = body.Muzzle(0).Attach(Muzzles.Cannon);
        gun.skillVFX = body.Muzzle(0).Attach(Muzzles.Heavy);
        gun.smokeVFX = body.Muzzle(0).Attach(Muzzles.Wisp);
        (gun.shootSFX, gun.skillSFX) = (TurretSounds.Cannon, TurretSounds.CannonSkill);
        return gun;
    }
}
