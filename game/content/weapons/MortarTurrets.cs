using static TurretTemplates;

/// <summary>Templates of the mortars.</summary>
public static class MortarTurrets
{
    public static Template Base => Turret("mortar-1", () => Turrets.Mortars[0], radius: 85, turn: 2.5f, delay: 2.4f,
        body => Arm(new Mortar1 { projectilePrefab = MortarProjectiles.Shell1, skillProjectile = MortarProjectiles.Cluster }, body.Muzzle(0)));

    public static Template Left => Turret("mortar-2", () => Turrets.Mortars[1], radius: 90, turn: 2.5f, delay: 2.4f,
        body => Arm(new Mortar2 { projectilePrefab = MortarProjectiles.Shell2, skillProjectile = MortarProjectiles.Cluster }, body.Muzzle(0)));

    public static Template Right => Turret("mortar-3", () => Turrets.Mortars[2], radius: 85, turn: 3, delay: 1.1f,
        body => Arm(new Mortar3 { projectilePrefab = MortarProjectiles.Shell3, skillProjectile = MortarProjectiles.SmallCluster, barrels = body.Part("barrels") }, Top(body)));

    private static Mortar1 Arm(Mortar1 gun, SceneObject muzzle)
    {
        gun.shootVFX = muzzle.Attach(MortarShots.Muzzle);
        gun.skillVFX = muzzle.Attach(Muzzles.Heavy);
        gun.smokeVFX = muzzle.Attach(Muzzles.Wisp);
        (gun.shootSFX, gun.skillSFX) = (TurretSounds.Mortar, TurretSounds.MortarSkill);
        return gun;
    }

    /// <summary>Adds the position at which each of the drum's barrels fires. It does not rotate with them.</summary>
    private static SceneObject Top(GunBody body) => body.Part("turret").AddChild("Top", top =>
        (top.Transform.Position, top.Transform.Rotation) = (body.Muzzle(0).Transform.Position, body.Muzzle(0).Transform.Rotation));
}
