/// <summary>Templates of the main guns, in the order of the catalogue.</summary>
public static class PlayerGuns
{
    private static readonly Vector3 s_recoil = new(0, 0, -0.6f);

    public static Template Gatling => Template.Of("main-gun/gatling", o =>
    {
        GunBody body = AddBody(o, MainGuns.Gatling, item: 0);
        SceneObject muzzle = body.Muzzle(0);
        o.Add(new MainGun
        {
            turret = body.Part("turret"),
            barrel = PutOnSpindle(body.Part("barrel")),
            shootPoints = [muzzle],
            shellEmitters = [o.FindDepthFirst("shells")!.Add(Muzzles.Casings)],
            shootVFX = muzzle.Add(Muzzles.GunFire),
            sprayDelay = 0.095f,        // slightly below 0.1, which would alternate between six and seven frames
            skillSpread = 1.2f,
        });
    });

    public static Template Laser => Template.Of("main-gun/laser", o =>
    {
        GunBody body = AddBody(o, MainGuns.Laser, item: 1);
        o.Add(new MainGun_LaserGun
        {
            turret = body.Part("turret"),
            barrel = body.Part("barrel0"),
            shootPoints = [body.Muzzle(0)],
            ShotVfxParent = body.Muzzle(0),
            ShootVfx = Muzzles.Laser,
            BarrelPunchForce = s_recoil,
            BarrelPunchDuration = 0.15f,
            projectilePrefab = MainGunBullets.Laser,
            shootSFX = BattleSounds.Laser,
            sprayDelay = 0.195f,
            skillSpread = 0.6f,
        });
    });

    public static Template TripleLaser => Template.Of("main-gun/triple-laser", o =>
    {
        GunBody body = AddBody(o, MainGuns.TripleLaser, item: 2);
        SceneObject[] muzzles = [body.Muzzle(0), body.Muzzle(1), body.Muzzle(2)];
        o.Add(new MainGun_LaserGun_MultiBarrel
        {
            turret = body.Part("turret"),
            Barrels = [body.Part("barrel0"), body.Part("barrel1"), body.Part("barrel2")],
            shootPoints = [muzzles[0]],
            ShootPoints = muzzles,
            ShootVfxes = muzzles,
            ShotVfxParent = muzzles[0],
            ShootVfx = Muzzles.Laser,
            BarrelPunchForce = s_recoil,
            BarrelPunchDuration = 0.15f,
            projectilePrefab = MainGunBullets.Laser,
            shootSFX = BattleSounds.Laser,
            sprayDelay = 0.095f,
            skillSpread = 0.6f,
        });
    });

    /// <summary>Adds the model, and lamps that show the level.</summary>
    /// <param name="o">Object of the gun.</param>
    /// <param name="model">Model of the gun.</param>
    /// <param name="item">Index in the catalogue.</param>
    private static GunBody AddBody(SceneObject o, GunModel model, int item)
    {
        o.Add(new LevelLamps { Level = () => ProgressManager.MainWeapons[item].CurrentLevel, Lamp = TurretKit.LevelLamp, Size = 0.76f });
        return model.AddTo(o);
    }

    /// <summary>Adds a parent that is rotated so that a barrel along z can rotate around its parent's x axis.</summary>
    private static SceneObject PutOnSpindle(SceneObject barrel)
    {
        SceneObject spindle = barrel.Parent!.AddChild("spindle", o =>
        {
            o.Transform.LocalPosition = barrel.Transform.LocalPosition;
            o.Transform.LocalRotation = Rotations.FromAngles(0, -90, 0);
            o.Transform.IsInterpolated = true;
        });
        barrel.SetParent(spindle);
        return spindle;
    }
}
