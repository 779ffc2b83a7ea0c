/// <summary>The town's buildings as they stand in their slots: three looks each, for levels below 10, below 20, and 20.</summary>
public static class TownBuildings
{
    /// <summary>A slot turns buildings by -45 degrees. With this they face the player.</summary>
    private const float ModelYaw = -90;

    /// <summary>Stages of the models' details.</summary>
    private static readonly int[] s_tiers = [0, 2, 3];

    private static readonly (string Name, Func<int, BuildingModel> Build)[] s_kinds =
    [
        ("tactical-station", TacticalStationModel.Build), ("energy-storage", EnergyStorageModel.Build), ("arsenal", ArsenalModel.Build),
        ("synthesis-centre", SynthesisCentreModel.Build), ("radar-tower", RadarTowerModel.Build), ("crystal-mine", CrystalMineModel.Build),
        ("gold-mine", GoldMineModel.Build), ("barracks", BarracksModel.Build), ("laboratory", LaboratoryModel.Build),
    ];

    private static readonly BuildingModel?[,] s_models = new BuildingModel?[s_kinds.Length, s_tiers.Length];

    private static readonly Template[][] s_looks =
        [.. s_kinds.Select((kind, id) => s_tiers.Select((_, look) => Template.Of($"building/{kind.Name}-{look + 1}", o => Build(o, id, look))).ToArray())];

    private static readonly Picture[][] s_pictures =
        [.. s_looks.Select(looks => looks.Select(look => new ModelPicture(look.Id, look) { Yaw = 135, Pitch = 48 }).ToArray())];

    /// <param name="id">Id of the building in the catalogue.</param>
    public static IReadOnlyList<Template> LooksOf(int id) => s_looks[id];

    /// <inheritdoc cref="LooksOf"/>
    public static IReadOnlyList<Picture> PicturesOf(int id) => s_pictures[id];

    /// <summary>Adds the model, its states, steam and light to an object.</summary>
    /// <returns>What is only active while a boost is active.</returns>
    public static SceneObject AddModel(SceneObject o, BuildingModel model, float yaw)
    {
        SceneObject gfx = o.AddChild("Model", child => child.Transform.LocalRotation = Rotations.FromAngles(0, yaw, 0));
        Animator animator = gfx.Add(new Animator { Machine = model.States });
        animator.EventFired += text =>
        {
            if (text == BuildingStates.Raised)      // it stays below the ground until its successor has landed
                gfx.SetActive(false);
        };
        RigModel rig = gfx.Add(new RigModel { Rig = model.Rig });
        foreach ((Shape shape, float opacity, int part) in model.Glass)
            rig.Follow("Glass", part).Add(new MeshModel { Mesh = shape.Mesh, Appearance = Appearance.Plain with { Opacity = opacity } });
        SceneObject body = rig.Follow("Body", part: 0);
        foreach (Vector3 position in model.Steam)
            TownEffects.Steam.Instantiate(body).Transform.LocalPosition = position;
        AddLights(body, model.Lights);
        SceneObject boost = body.AddChild("Boost");
        boost.Add(new BoostMotion { Animator = animator });
        AddLights(boost, model.BoostLights);
        boost.SetActive(false);
        return boost;
    }

    private static void Build(SceneObject o, int id, int look)
    {
        o.Add(Marks.Under(10));
        AddModel(o, s_models[id, look] ??= s_kinds[id].Build(s_tiers[look]), ModelYaw);
        o.Add(new BuildingView
        {
            buildParticle = LevelUps.Built.Instantiate(o).Get<Particles>(),
            levelUpParticle = LevelUps.Upgraded.Instantiate(o).Get<Particles>(),
        });
    }

    private static void AddLights(SceneObject o, IReadOnlyList<BuildingLight> lights)
    {
        foreach (BuildingLight light in lights)
            o.AddChild("Light", child => child.AddGlow(light.Radius, light.Color, light.Intensity)).Transform.LocalPosition = light.Position;
    }
}
