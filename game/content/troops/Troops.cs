/// <summary>Troops of the squads and of the drop pod.</summary>
public static class Troops
{
    private const float Radius = 1.2f, WalkerRadius = 2.2f;

    public static Template Rifleman => Template.Of("troop/rifleman", AddRifleman);

    /// <summary>Rifleman without a squad. The drop pod sets his range, damage and health.</summary>
    public static Template PodTrooper => Template.Of("troop/pod-trooper", AddRifleman);

    public static Template Medic => Template.Of("troop/medic", o =>
    {
        var troop = new RangedAlly();
        o.AddSoldier(Soldiers.Medic, troop, Soldiers.PistolLength, new MachineGunWeapon
        {
            Projectile = TurretBullets.Dash, Damage = 3, SetUpDamageUpgradesName = new("", isEnabled: false), AttackRange = 16, CooldownDuration = 3,
            ShotsCountInBurst = (2, 3), maxSpread = 3, PredictPosition = true, ShotSfx = TroopSounds.Pistol,
        });
        o.Add(new HealZone { Owner = troop, HealEffect = TroopEffects.Healing, Range = 14 });
    });

    public static Template FlameTrooper => Template.Of("troop/flame-trooper", o =>
    {
        const float Range = 10, Angle = 25;
        var weapon = new DamageZoneWeapon
        {
            Damage = 2, AttackRange = Range, CooldownDuration = 0.5f, SectorAngle = Angle, ColiderRate = 0.35f,
            DamageEffects = [o.Add(new DMGZone_FireEffect { BurnDuration = 5 })], Sfx = TurretLoops.Flame,
        };
        SceneObject body = o.AddTroop(Soldiers.FlameTrooper, Radius, Soldiers.Hip, new MeleeAlly(), weapon);
        o.TurnParts((body.Transform, Biped.Torso));
        weapon.Origin = body.AddChild("origin", origin => origin.Transform.LocalPosition = new Vector3(0, -Soldiers.Hip, 0)).Transform;      // as low as what it burns
        weapon.Vfx = body.AddMuzzle(Soldiers.MuzzleAt(Soldiers.FlameLength)).Attach(FlameShots.Flame(Range, Angle, density: 0.35f));
    });

    public static Template Minigunner => Template.Of("troop/minigunner", o =>
    {
        var weapon = new MinigunWeapon
        {
            Projectile = TurretBullets.Dash, Damage = 3, AttackRange = 20, CooldownDuration = 2.5f, ShotsCountInBurst = (20, 24), BurstRate = 0.05f, maxSpread = 4,
            PredictPosition = true, BarrelRotationSpeed = 1080, ShotSfx = TroopSounds.Minigun,
        };
        SceneObject body = o.AddSoldier(Soldiers.Minigunner, new RangedAlly(), Soldiers.MinigunLength, weapon);
        weapon.Barrel = body.AddChild("barrel").Transform;
        o.TurnParts((body.Transform, Biped.Torso), (weapon.Barrel, Soldiers.Barrel));
    });

    public static Template HeavyWalker => Template.Of("troop/heavy-walker", o =>
    {
        var weapon = new MultiBarrelMachineGunWeapon
        {
            Projectile = CannonProjectiles.Shell1, Damage = 6, AttackRange = 24, CooldownDuration = 2, ShotsCountInBurst = 2, BurstRate = 0.3f, maxSpread = 2,
            PredictPosition = true, ShotTriggerType = ShotTriggerType.PerShot, CrossFadeDuration = 0.05f, ShotSfx = TurretSounds.Cannon,
        };
        SceneObject body = o.AddTroop(HeavyWalkers.Model, WalkerRadius, HeavyWalkers.Hip, new RangedAlly(), weapon);
        o.TurnParts((body.Transform, Biped.Torso));
        weapon.ShootPoints = [.. new[] { 1, -1 }.Select(side => body.AddMuzzle(HeavyWalkers.RightMuzzle * new Vector3(side, 1, 1)))];
        weapon.ShotVfxes = [.. weapon.ShootPoints.Select(muzzle => muzzle.Attach(Muzzles.Gun))];
    });

    private static void AddRifleman(SceneObject o) => o.AddSoldier(Soldiers.Rifleman, new RangedAlly(), Soldiers.RifleLength, new MachineGunWeapon
    {
        Projectile = TurretBullets.Dash, Damage = 3, AttackRange = 18, CooldownDuration = 2.5f, ShotsCountInBurst = (3, 5), BurstRate = 0.1f, maxSpread = 3,
        PredictPosition = true, ShotSfx = TroopSounds.Rifle,
    });

    private static SceneObject AddSoldier(this SceneObject o, Creature creature, RangedAlly troop, float gunLength, MachineGunWeapon weapon)
    {
        troop.weapon = o.AddChild("weapon");
        SceneObject body = o.AddTroop(creature, Radius, Soldiers.Hip, troop, weapon);
        RigModel model = o.Get<RigModel>()!;
        troop.weapon.Add(new PartSwitch { Model = model, Part = Soldiers.Gun });
        if (model.Rig.Parts.Length > Soldiers.Barrel)
            troop.weapon.Add(new PartSwitch { Model = model, Part = Soldiers.Barrel });
        o.TurnParts((body.Transform, Biped.Torso));
        weapon.ShootPoint = body.AddMuzzle(Soldiers.MuzzleAt(gunLength));
        weapon.ShotVfx = weapon.ShootPoint.Attach(BulletShots.MachineGunMuzzle);
        return body;
    }
}
