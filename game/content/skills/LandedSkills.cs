using static TurretTemplates;

/// <summary>Skills that drop objects which stay on the field for a while.</summary>
public static class LandedSkills
{
    private const float BaseDome = 19, FieldDome = 14, PushRadius = 8;

    /// <summary>Offset from a target point to the ground.</summary>
    private static readonly Vector3 s_feet = new(0, -0.5f, 0);

    public static Template EnergyDome => Template.Of("skill/energy-dome", o =>
    {
        SceneObject bar = o.AddChild("Bar");
        o.Add(new Skill_FullBaseShield { Shield = o.AddDome(BaseDome, LandingClips.Dome, bar), HpBarPosition = bar });
    });

    public static Template FieldShield => Template.Of("skill/field-shield", o =>
    {
        SceneObject healthBar = o.AddChild("Health bar", bar => bar.Transform.LocalPosition = new Vector3(0, 7, 0));
        EnergyShield dome = o.AddDome(FieldDome, LandingClips.DelayedDome, healthBar);
        dome.Transform.LocalPosition = s_feet;
        SceneObject generator = dome.Object.AddChild("Generator");          // the generator outlives the skill, as does the dome
        AnimatorEventsAdapter animator = generator.Animate(LandingClips.DropGenerator, LandedModels.ShieldGenerator.Unfold(generator));
        dome.Deactivated += _ => animator.Animator!.Play(LandingClips.Leave);
        LandingEffects.Jets.Instantiate(generator);
        generator.Add(Marks.Under(2.4f));
        Skill_MobileShield skill = o.Add(new Skill_MobileShield
        {
            Shield = dome,
            Fx = generator,
            Animator = animator,
            Landing = o.AddLanding(LandingEffects.Touchdown, marker: LandingEffects.Area(FieldDome)),
        });
        o.Add(new DurationBar { Duration = skill, DurationBarPosition = o.AddChild("Time bar", bar => bar.Transform.LocalPosition = new Vector3(0, 5.8f, 0)) });
    });

    public static Template BunkerGun => Turret("bunker", () => LandedModels.Bunker, radius: 38, turn: 5, delay: 0.8f, body => new Bunker
    {
        projectilePrefab = TurretBullets.Dash,
        shootSpread = 3,
        shootVFX = body.AtEachMuzzle(BulletShots.MachineGunMuzzle),
        ShootPoints = [.. Enumerable.Range(0, 6).Select(slit => body.Object.AddChild($"slit{slit}", o =>
        {
            o.Transform.LocalRotation = Rotations.FromAngles(0, slit * 60, 0);
            o.Transform.LocalPosition = new Vector3(0, LandedModels.SlitHeight, 0) + (o.Transform.Forward * LandedModels.SlitDistance);
        }))],
    }, size: 3);

    public static Template Bunker => Template.Of("skill/bunker", o =>
    {
        SceneObject bunker = o.AddGun(BunkerGun);
        o.Add(new Skill_Bunker
        {
            Bunker = bunker.Get<Bunker>()!,
            Animator = bunker.Animate(LandingClips.Drop, bunker),
            Landing = o.AddLanding(LandingEffects.Touchdown, marker: LandingEffects.Area(PushRadius)),
            LandSfx = LandingSounds.Locked,
        });
    });

    public static Template FieldTurretGun => Turret("field-turret", () => LandedModels.FieldTurret, radius: 42, turn: 4, delay: 1, body => new MobileTurret_Minigin
    {
        projectilePrefab = TurretBullets.Dash,
        shootSpread = 4,
        shootVFX = body.AtEachMuzzle(BulletShots.MachineGunMuzzle),
        shellEmitters = [body.Object.FindDepthFirst("shells0")!.Add(Muzzles.Casings)],
        Barrel = body.Part("barrel"),
        GunRotateSpeed = 17,
        OverloadSmokeVfx = body.Object.FindDepthFirst("vent")!.Attach(LandingEffects.Steam),
        StartShootingSfx = LandingSounds.MinigunStart,
        OverloadedSfx = LandingSounds.Overheated,
    });

    public static Template FieldTurret => Template.Of("skill/field-turret", o =>
    {
        SceneObject turret = o.AddGun(FieldTurretGun);
        GunBody body = turret.Get<GunBody>()!;
        o.Add(new Skill_MobileTurret
        {
            Turret = turret.Get<MobileTurret_Minigin>()!,
            TurretAmmoBarPosition = turret.AddChild("Ammunition bar", bar => bar.Transform.LocalPosition = new Vector3(0, 5.8f, 0)),
            Animator = turret.Animate(LandingClips.DropTripod, turret, body.Part("leg0"), body.Part("leg1"), body.Part("leg2"), body.Part("turret")),
            Landing = o.AddLanding(LandingEffects.SmallDust, LandingSounds.TurretSpawn),
            LandParticles2 = LandingEffects.SmallDust.Instantiate(o).Get<Particles>()!,
            BulletsUntilOverheats = 60,
            BurstShootRate = 0.03f,
        });
    });

    public static Template DropPod => Template.Of("skill/drop-pod", o =>
    {
        SceneObject pod = o.AddChild("Pod", child => child.Transform.LocalPosition = s_feet);
        SceneObject[] parts = LandedModels.DropPod.Unfold(pod);
        LandingEffects.Jets.Instantiate(pod);
        pod.Add(Marks.Under(3.4f));
        o.Add(new Skill_DropPod
        {
            DropPod = pod.Add(new DropPod
            {
                TroopTemplate = Troops.PodTrooper,
                Doors = parts[1..],
                TroopsSpawnPoints = o.AddCircle("Spawn point", 1.5f),
                TroopsMovePoints = o.AddCircle("Move point", 6),
                DropPodRenderers = [.. parts.Select(part => part.Get<MeshModel>()!)],
            }),
            Animator = pod.Animate(LandingClips.Drop, pod),
            Landing = o.AddLanding(LandingEffects.Touchdown),
            LandSfx = LandingSounds.Locked,
            TroopsAttackRadius = 16,
        });
    });

    private static SceneObject AddGun(this SceneObject o, Template template)
    {
        SceneObject gun = template.Instantiate(o);
        gun.Transform.LocalPosition = s_feet;
        LandingEffects.Jets.Instantiate(gun);
        gun.Add(Marks.Under(3.6f));
        return gun;
    }

    private static SkillLanding AddLanding(this SceneObject o, Template dust, AudioEvent? sound = null, Template? marker = null) => o.Add(new SkillLanding
    {
        AimingMarker = marker,
        LandPointParticles = LandingEffects.Marker.Instantiate(o).Get<Particles>()!,
        LandParticles = dust.Instantiate(o).Get<Particles>()!,
        DropSfx = LandingSounds.Drop,
        TouchdownSfx = sound ?? LandingSounds.Touchdown,
        LandDelay = 1,
        LandExplosionPower = 3,
        LandExplosionRadius = 6,
        LandPushFromCenterRadius = PushRadius,
        PushAliveEnemiesSpeed = 15,
    });

    /// <summary>Adds a position on the ground in front of each of the pod's doors.</summary>
    private static SceneObject[] AddCircle(this SceneObject o, string name, float radius) =>
    [
        .. Enumerable.Range(0, LandedModels.Doors).Select(door => o.AddChild($"{name} {door}",
            point => point.Transform.LocalPosition = s_feet + Vector3.Transform(new Vector3(0, 0, radius), Rotations.FromAngles(0, door * 360f / LandedModels.Doors, 0)))),
    ];
}
