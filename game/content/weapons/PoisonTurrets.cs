using static TurretTemplates;

/// <summary>Templates of the poison guns.</summary>
public static class PoisonTurrets
{
    private const float SprayLength = 40, SprayDegrees = 50;
    private const float Rake = 4;           // distance from the centre of the head to the nozzles

    public static Template Base => Turret("poison-1", () => Turrets.PoisonGuns[0], radius: 62, turn: 3, delay: 3, body => Arm(
        new Poison1 { skillProjectile = PoisonProjectiles.GreatDrop1 }, body, PoisonProjectiles.Drop1, PoisonShots.Gush, TurretSounds.PoisonSkill));

    public static Template Left => Turret("poison-2", () => Turrets.PoisonGuns[1], radius: 66, turn: 3, delay: 3, body => Arm(
        new Poison2 { skillProjectile = PoisonProjectiles.GreatDrop2 }, body, PoisonProjectiles.Drop2, PoisonShots.Gush, TurretSounds.PoisonSkill));

    public static Template Right => Turret("poison-3", () => Turrets.PoisonGuns[2], radius: 60, turn: 3, delay: 3, body => Arm(
        new Poison3 { skillConeLength = SprayLength, skillConeWidth = SprayDegrees, skillTickDelay = 0.5f },
        body, PoisonProjectiles.Drop3, FlameShots.Poison(SprayLength - Rake, SprayDegrees / 2), TurretLoops.Spray));

    private static PoisonGun Arm(PoisonGun gun, GunBody body, Template drop, Template skillEffect, AudioEvent skillSound)
    {
        gun.projectilePrefab = drop;
        gun.shootVFX = body.Muzzle(0).Attach(PoisonShots.Muzzle);
        gun.skillVFX = body.Muzzle(0).Attach(skillEffect);
        (gun.shootSFX, gun.skillSFX) = (TurretSounds.Poison, skillSound);
        return gun;
    }
}
