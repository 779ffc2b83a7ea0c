using static TurretTemplates;

/// <summary>Templates of the machine guns.</summary>
public static class MachineGunTurrets
{
    public static Template Base => Turret("machine-gun-1", () => Turrets.MachineGuns[0], radius: 45, turn: 5, delay: 0.8f,
        body => Arm(new MachineGun1 { shootSpread = 2.5f }, body));

    public static Template Left => Turret("machine-gun-2", () => Turrets.MachineGuns[1], radius: 45, turn: 5, delay: 0.8f,
        body => Arm(new MachineGun2 { shootSpread = 2.5f }, body));

    public static Template Right => Turret("machine-gun-3", () => Turrets.MachineGuns[2], radius: 45, turn: 5, delay: 1,
        body => Arm(new MachineGun3 { shootSpread = 3 }, body));

    private static MachineGun1 Arm(MachineGun1 gun, GunBody body)
    {
        (gun.projectilePrefab, gun.skillProjectile) = (TurretBullets.Dash, TurretBullets.Tracer);
        gun.skillSpread = 4;
        gun.skillSounds = TurretSounds.MachineGunSkill;
        gun.shootVFX = body.AtEachMuzzle(BulletShots.MachineGunMuzzle);
        gun.skillVFX = [.. body.Muzzles.Select(muzzle => muzzle.Add(Muzzles.GunFire))];
        gun.shellEmitters = [.. body.Muzzles.Select((_, i) => body.Object.FindDepthFirst($"shells{i}")!.Add(Muzzles.Casings))];
        return gun;
    }
}
