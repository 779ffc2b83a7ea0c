using static TurretTemplates;

/// <summary>Templates of the crossbows.</summary>
public static class CrossbowTurrets
{
    public static Template Base => Turret("crossbow-1", () => Turrets.Crossbows[0], radius: 60, turn: 4, delay: 0.55f, body => Arm(new Crossbow1
    {
        projectilePrefab = CrossbowProjectiles.Bolt, skillProjectile = CrossbowProjectiles.GreatBolt,
        skillVFX = body.Muzzle(0).Attach(CrossbowShots.Release), skillSFX = TurretSounds.CrossbowSkill,
    }, body));

    public static Template Left => Turret("crossbow-2", () => Turrets.Crossbows[1], radius: 60, turn: 4, delay: 0.45f, body => Arm(new Crossbow2
    {
        projectilePrefab = CrossbowProjectiles.SlowingBolt, skillProjectile = CrossbowProjectiles.ExplodingBolt, coneWidth = 40, coneLength = 60,
        skillVFX = body.Muzzle(0).Attach(CrossbowShots.Fanning), skillSFX = TurretSounds.CrossbowFan,
    }, body));

    public static Template Right => Turret("crossbow-3", () => Turrets.Crossbows[2], radius: 66, turn: 4, delay: 1.3f, body => Arm(new Crossbow3
    {
        projectilePrefab = CrossbowProjectiles.PiercingBolt, beam = AddBeam(body.Object.FindDepthFirst("beam")!), sequence = (Charge: 1, Beam: 0.32f, Pause: 0.25f),
        chargeVFX = body.Muzzle(0).Attach(CrossbowShots.Charge), chargeSFX = TurretSounds.CrossbowCharge,
        skillVFX = body.Muzzle(0).Attach(CrossbowShots.Release), skillSFX = TurretSounds.CrossbowBeam,
    }, body));

    private static BulletGun Arm(BulletGun gun, GunBody body)
    {
        (gun.shootVFX, gun.shootSFX) = (body.Muzzle(0).Attach(CrossbowShots.Muzzle), TurretSounds.Crossbow);
        return gun;
    }

    private static Piercingbeam AddBeam(SceneObject socket)
    {
        SceneObject beam = CrossbowProjectiles.Beam.Instantiate(socket);
        beam.SetActive(false);
        return beam.Get<Piercingbeam>()!;
    }
}
