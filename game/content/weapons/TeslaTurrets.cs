using static TurretTemplates;

/// <summary>Templates of the Tesla coils.</summary>
public static class TeslaTurrets
{
    public static Template Base => Turret("tesla-1", () => Turrets.TeslaCoils[0], radius: 38, turn: 6, delay: 1.4f, body => Arm(
        new Tesla1 { bounces = 7, bounceRadius = 15, hitVFX = TeslaShots.Hit, shootChargeSFX = TurretSounds.TeslaCharge }, body, TeslaProjectiles.Lightning, skillRadius: 20));

    public static Template Left => Turret("tesla-2", () => Turrets.TeslaCoils[1], radius: 40, turn: 6, delay: 1.4f, body => Arm(
        new Tesla2 { bounces = 10, bounceRadius = 16, hitVFX = TeslaShots.Hit, shootChargeSFX = TurretSounds.TeslaCharge }, body, TeslaProjectiles.Lightning, skillRadius: 25));

    public static Template Right => Turret("tesla-3", () => Turrets.TeslaCoils[2], radius: 42, turn: 4, delay: 2, body => Arm(
        new Tesla3 { shockRadius = TeslaProjectiles.BallRadius }, body, TeslaProjectiles.Ball, skillRadius: 25));

    private static TeslaGun Arm(TeslaGun gun, GunBody body, Template shot, float skillRadius)
    {
        (gun.projectilePrefab, gun.skillProjectile, gun.skillShockRadius) = (shot, TeslaProjectiles.GreatBall(skillRadius), skillRadius);
        gun.shootVFX = body.Muzzle(0).Attach(TeslaShots.Gathering(5));
        gun.chargeVFX = body.Muzzle(0).Attach(TeslaShots.Gathering(8));
        gun.releaseVFX = body.Muzzle(0).Attach(TeslaShots.Muzzle);
        (gun.shootSFX, gun.skillSFX, gun.skillChargeSFX) = (TurretSounds.Tesla, TurretSounds.TeslaSkill, TurretLoops.Tesla);
        return gun;
    }
}
