using static TurretTemplates;

/// <summary>Templates of the plasma guns.</summary>
public static class PlasmaTurrets
{
    public static Template Base => Turret("plasma-1", () => Turrets.PlasmaGuns[0], radius: 55, turn: 5, delay: 0.3f,
        body => Arm(new Plasma1 { chargeVFX = [AddCharge(body), body.Muzzle(0).Attach(PlasmaShots.Swelling)] }, body, PlasmaProjectiles.Bolt, PlasmaProjectiles.Ram));

    public static Template Left => Turret("plasma-2", () => Turrets.PlasmaGuns[1], radius: 58, turn: 5, delay: 0.26f,
        body => Arm(new Plasma2(), body, PlasmaProjectiles.FastBolt, PlasmaProjectiles.Lance));

    public static Template Right => Turret("plasma-3", () => Turrets.PlasmaGuns[2], radius: 52, turn: 5, delay: 0.25f, body => new Plasma3
    {
        projectilePrefab = PlasmaProjectiles.Thread, skillProjectile = PlasmaProjectiles.LastingBeam,
        chargeVFX = AddCharge(body), skillVFX = body.Muzzle(0).Attach(PlasmaShots.Outflow),
        shootSFX = TurretSounds.PlasmaRay, skillChargeSFX = TurretSounds.PlasmaCharge, skillSFX = TurretLoops.Plasma,
    });

    private static PlasmaGun Arm(PlasmaGun gun, GunBody body, Template bolt, Template beam)
    {
        (gun.projectilePrefab, gun.skillProjectile) = (bolt, beam);
        (gun.shootVFX, gun.skillVFX) = (body.Muzzle(0).Attach(PlasmaShots.Muzzle), body.Muzzle(0).Attach(PlasmaShots.Discharge));
        (gun.shootSFX, gun.skillSFX) = (TurretSounds.Plasma, TurretSounds.PlasmaSkill);
        return gun;
    }

    private static Particles AddCharge(GunBody body) => body.Object.FindDepthFirst("charge")!.Attach(PlasmaShots.Charge);
}
