/// <summary>Templates of the main building: models, building and wreck.</summary>
public static class MainBuildings
{
    private const float Radius = 7;
    private const float AttackedRadius = 9;         // keeps the ground around the building free, so that one sees who attacks it

    private static readonly Vector3[] s_engines = [new(-4, 0, -4), new(4, 0, -4), new(-4, 0, 4), new(4, 0, 4)];

    /// <summary>Position of the camera's target, left of the building's centre, so that all turret slots stay visible beside a panel in narrow windows.</summary>
    private static readonly Vector3 s_zoomPoint = Vector3.Transform(new Vector3(-0.9f, 0, 0), Rotations.FromAngles(0, -PlayerBase.Yaw, 0));

    private static readonly Vector3 s_gun = new(0, 2, -4.7f);

    private static readonly Vector3[] s_troops = [new(-11, 0, -22), new(0, 0, -25), new(11, 0, -22)];

    /// <summary>For levels 1, 5, 10, 15 and 20.</summary>
    public static IReadOnlyList<Template> Models { get; } =
        [.. Enumerable.Range(0, 5).Select(stage => Template.Of($"main-building/model-{stage + 1}", o => BuildModel(o, stage)))];

    public static Template Ruin => Template.Of("main-building/ruin", o =>
    {
        o.AddWreck(CommandCentres.Ruin, _ => false);
        o.Add(Marks.Under(11));
        Put(Fires.Blaze, o, new(-1.5f, 1.6f, -2.5f));
        Put(Fires.Blaze, o, new(2, 1.6f, -0.5f));
        Put(Fires.Smoulder, o, new(0, 2, 4.7f));
    });

    /// <summary>Builds the main building without a model and a gun.</summary>
    public static void Build(SceneObject o) => Build(o, landing: null);

    /// <summary>Builds the main building with the first model and the first gun, and with its landing.</summary>
    public static void BuildLanding(SceneObject o) => Build(o, CommandCentres.LandingClip).AddChild("Model", child =>
    {
        child.Add(new Animator { Machine = CommandCentres.Landing });
        RigModel model = BuildModel(child, stage: 0);
        PlayerGuns.Gatling.Instantiate(child.FindDepthFirst("gun"));
        SceneObject hull = model.Follow("Hull", part: 0);
        child.Add(new MainBuildingLandingSFX
        {
            landingSFX = BattleSounds.Landing,
            Engines = [.. s_engines.Select(position => Put(Landings.Engine, hull, position).Get<Particles>()!)],
            Dust = Landings.Dust.Instantiate(child).Get<Particles>()!,
        });
    });

    /// <returns>Parent for the building's model.</returns>
    private static SceneObject Build(SceneObject o, AnimationClip? landing)
    {
        o.Layer = Layers.CommandCenter;
        o.Add(new CapsuleCollider { Radius = Radius, Height = 30 });
        o.Add(Marks.Under(11));
        o.Add(Marks.Glow(14));
        o.AddChild("Zoom point", point => point.Add(new ZoomPoint())).Transform.LocalPosition = s_zoomPoint;
        SceneObject gfx = o.AddChild("gfx", child => child.Transform.LocalRotation = Rotations.FromAngles(0, 180, 0));
        o.Add(new StructureDamage
        {
            damageEffects = [Put(Fires.Smoke, o, new(2.8f, 4.6f, -0.5f)), Put(Fires.Blaze, o, new(-3, 4.4f, 1.5f)), Put(Fires.Blaze, o, new(0.6f, 5.6f, 3))],
            thresholds = [75, 50, 25],
        });
        o.Add(new MainBuilding
        {
            gfx = gfx,
            structureRadius = AttackedRadius,
            demolishParticle = Blasts.Collapse,
            wreckedVersion = Ruin,
            baseDestroyed = BattleSounds.BuildingDestroyed,
            landAnimation = landing,
            baseLevelUpParticles = [.. LevelUps.MainBuilding.Select(effect => effect.Instantiate(o).Get<Particles>()!)],
            GunParticlesPurchase = Put(LevelUps.GunPurchased, o, s_gun).Get<Particles>(),
            GunParticlesUpgrade = Put(LevelUps.GunUpgraded, o, s_gun).Get<Particles>(),
            GunParticlesEquip = Put(LevelUps.GunEquipped, o, s_gun).Get<Particles>(),
        });
        o.AddChild("Troops", troops => troops.Add(new TroopsSpawner
        {
            GroupsPositions = [.. s_troops.Select((position, i) => o.AddChild($"Troops {i}", spot =>
            {
                spot.Transform.LocalPosition = position;
                spot.Transform.LocalRotation = Rotations.FromAngles(0, 180, 0);
            }))],
            SpawnEffect = TroopEffects.Arrival,
        }));
        return gfx;
    }

    private static RigModel BuildModel(SceneObject o, int stage)
    {
        RigModel model = o.Add(new RigModel { Rig = CommandCentres.Stages[stage] });
        model.Follow("gun").Add(new Marker());
        SceneObject door = model.Follow("door").AddChild("Ramp", ramp => ramp.Add(new MeshModel { Mesh = CommandCentres.Door }));
        door.Transform.LocalRotation = Rotations.FromAngles(0, 0, -18);
        o.Add(new MainBuildingDoor { door = door, openRotation = new Vector3(0, 0, 105) });
        return model;
    }

    /// <summary>Creates an effect at a position relative to its parent.</summary>
    public static SceneObject Put(Template effect, SceneObject parent, Vector3 position)
    {
        SceneObject copy = effect.Instantiate(parent);
        copy.Transform.LocalPosition = position;
        return copy;
    }
}
