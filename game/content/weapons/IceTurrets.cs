using static TurretTemplates;

/// <summary>Templates of the ice cannons.</summary>
public static class IceTurrets
{
    private const float ConeLength = 60;

    public static Template Base => Turret("ice-1", () => Turrets.IceCannons[0], radius: 50, turn: 3, delay: 0.55f,
        body => Arm(new IceCannon(), body, IceProjectiles.Shard, IceProjectiles.Bomb));

    public static Template Left => Turret("ice-2", () => Turrets.IceCannons[1], radius: 48, turn: 3, delay: 2, body => Arm(
        new IceCannon2
        {
            BaseBurst = new() { BurstSpreadDegreesRange = 6 },
            SkillBurst = new() { BulletsCountInBurst = 40, BurstSpreadDegreesRange = 20, BurstAngleRandomSpread = (0, 1) },
            ConeLength = ConeLength,
        },
        body, IceProjectiles.Splinter, IceProjectiles.ColdSplinter));

    public static Template Right => Turret("ice-3", () => Turrets.IceCannons[2], radius: 55, turn: 3, delay: 1.7f,
        body => Arm(new IceCannon3 { ConeLength = ConeLength, SkillDegreesSector = 20 }, body, IceProjectiles.Wave, IceProjectiles.Wall));

    private static IceCannon Arm(IceCannon gun, GunBody body, Template shot, Template skill)
    {
        (gun.projectilePrefab, gun.skillProjectile) = (shot, skill);
        gun.shootVFX = body.Muzzle(0).Attach(IceShots.Muzzle);
        gun.smokeVFX = body.Muzzle(0).Attach(IceShots.Breath);
        (gun.shootSFX, gun.skillSFX) = (TurretSounds.Ice, TurretSounds.IceSkill);
        return gun;
    }
}
