/// <summary>The main building: its models by level, what stands in the battle, and its ruin.</summary>
public static class MainBuildings
{
    private const float Radius = 7;

    private static readonly Vector3[] s_smokePlaces = [new(2.5f, 6, -2), new(-3, 5, 1.5f), new(0, 7.5f, 0)];

    /// <summary>For levels 1, 5, 10, 15 and 20.</summary>
    public static IReadOnlyList<Template> Models { get; } =
        [.. Enumerable.Range(0, 5).Select(stage => Template.Of($"main-building/model-{stage + 1}", o => BuildModel(o, stage)))];

    public static Template Ruin => Template.Of("main-building/ruin", o => o.AddWreck(CommandCentres.Ruin, 5, _ => false));

    /// <summary>Its object stands on the ground, without a model and a gun.</summary>
    public static void Build(SceneObject o)
    {
        o.Layer = Layers.CommandCenter;
        o.Add(new CapsuleCollider { Radius = Radius, Height = 30 });
        o.Add(Marks.Under(11));
        o.Add(Marks.Glow(14));
        SceneObject gfx = o.AddChild("gfx", child => child.Transform.LocalRotation = Rotations.FromAngles(0, 180, 0));
        SceneObject[] smokes = [.. s_smokePlaces.Select(place =>
        {
            SceneObject smoke = Fires.Blaze.Instantiate(o);
            smoke.Transform.LocalPosition = place;
            return smoke;
        })];
        o.Add(new StructureDamage { damageEffects = smokes, thresholds = [75, 50, 25] });
        o.Add(new MainBuilding
        {
            gfx = gfx,
            structureRadius = Radius,
            demolishParticle = Blasts.Collapse,
            wreckedVersion = Ruin,
            baseDestroyed = BattleSounds.BuildingDestroyed,
        });
    }

    private static void BuildModel(SceneObject o, int stage)
    {
        var model = new RigModel { Rig = CommandCentres.Stages[stage] };
        o.Add(model);
        model.Follow("gun").Add(new Marker());
    }
}
