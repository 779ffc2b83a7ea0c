/// <summary>Templates of the town's buildings, with three models each, for levels below 10, below 20, and 20.</summary>
public static class TownBuildings
{
    /// <summary>Rotation that makes the front face the player, because a slot rotates buildings by -45 degrees.</summary>
    private const float ModelYaw = -90;

    private const float LabelHeight = 11, LabelScale = 0.055f;

    /// <summary>Detail levels of the models.</summary>
    private static readonly int[] s_tiers = [0, 2, 3];

    /// <summary>Kinds of buildings, indexed by building id.</summary>
    private static readonly Kind[] s_kinds =
    [
        new("tactical-station", TacticalStationModel.Build, BuildingSounds.TacticalStation, _ => new BuildingView()),
        new("energy-storage", EnergyStorageModel.Build, BuildingSounds.EnergyStorage, o => AddLabel(o, Icons.Clock, (text, plate) => new EnergyStorage { timer = text, canvas = plate })),
        new("arsenal", ArsenalModel.Build, BuildingSounds.Arsenal, o => AddLabel(o, Icons.Clock, (text, plate) => new Arsenal { timer = text, canvas = plate })),
        new("synthesis-centre", SynthesisCentreModel.Build, BuildingSounds.SynthesisCentre, o => AddLabel(o, Icons.Clock, (text, plate) => new SynthesisCenter { timer = text, canvas = plate })),
        new("radar-tower", RadarTowerModel.Build, BuildingSounds.RadarTower, o => AddLabel(o, Icons.Clock, (text, plate) => new RadarTower { timer = text, canvas = plate })),
        new("crystal-mine", CrystalMineModel.Build, BuildingSounds.CrystalMine, o => AddLabel(o, Icons.Crystal, (text, plate) => new CrystalMine { capText = text, canvas = plate })),
        new("gold-mine", GoldMineModel.Build, BuildingSounds.GoldMine, o => AddLabel(o, Icons.Gold, (text, plate) => new GoldMine { capText = text, canvas = plate })),
        new("barracks", BarracksModel.Build, BuildingSounds.Barracks, _ => new Barracks()),
        new("laboratory", LaboratoryModel.Build, BuildingSounds.Laboratory, o => AddLabel(o, Icons.Clock, (text, plate) => new Laboratory { timer = text, canvas = plate })),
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

    /// <summary>Adds the model with its animations, steam and light to an object.</summary>
    /// <returns>Parent of everything that is visible only during a boost.</returns>
    public static SceneObject AddModel(SceneObject o, BuildingModel model, float yaw)
    {
        SceneObject gfx = o.AddChild("Model", child => child.Transform.LocalRotation = Rotations.FromAngles(0, yaw, 0));
        Animator animator = gfx.Add(new Animator { Machine = model.States });
        animator.EventFired += text =>
        {
            if (text == BuildingSpawnFx.Raised)      // stays below the ground until the new content has landed
                gfx.SetActive(false);
        };
        o.Add(new BuildingSpawnFx { _animator = animator, _animatorEvents = gfx.Add(new AnimatorEventsAdapter()), _particles = Landings.TownDust, _landSfx = BuildingSounds.Landed });
        RigModel rig = gfx.Add(new RigModel { Rig = model.Rig });
        SceneObject body = rig.Follow("Body", part: 0);
        foreach ((Shape shape, float opacity) in model.Glass)
            body.AddChild("Glass", child => child.Add(new MeshModel { Mesh = shape.Mesh, Appearance = Appearance.Plain with { Opacity = opacity } }));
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
        Kind kind = s_kinds[id];
        SceneObject boost = AddModel(o, s_models[id, look] ??= kind.Build(s_tiers[look]), ModelYaw);
        BuildingView view = kind.AddView(o);
        view.buildParticle = LevelUps.Built.Instantiate(o).Get<Particles>();
        view.levelUpParticle = LevelUps.Upgraded.Instantiate(o).Get<Particles>();
        view._selectedSfx = kind.Selected;
        o.Add(view);
        ShopBadges.AddToBuilding(o, kind.Name, id == 0 ? new ConvertOperationCenterShopIndicator() : new BuildingIndicator { BuildingId = id });
        if (view is IBoostableBuilding boostable)
            o.Add(new BuildingBoostFx { _building = boostable, _objectsToEnable = [boost, TownEffects.Boost.Instantiate(o)] });
    }

    /// <summary>Adds a text above the building that always faces the player, and the component that updates it.</summary>
    private static BuildingView AddLabel(SceneObject o, Icon icon, Func<Label, SceneObject, BuildingView> createView)
    {
        Label text = null!;
        SceneObject canvas = o.AddChild("Label", label =>
        {
            label.Transform.LocalPosition = new Vector3(0, LabelHeight, 0);
            label.Transform.LocalScale = new Vector3(LabelScale);
            label.Sized(260, 60);
            label.Add(new Canvas { IsInWorld = true });
            Stack plate = label.Plate(8).Fitted().At(Side.Middle, 0, 0, 0, 56);
            plate.Picture(icon).Sized(34);
            text = plate.Label("", Theme.Number);
        });
        return createView(text, canvas);
    }

    private static void AddLights(SceneObject o, IReadOnlyList<BuildingLight> lights)
    {
        foreach (BuildingLight light in lights)
            o.AddChild("Light", child => child.AddGlow(light.Radius, light.Color, light.Intensity)).Transform.LocalPosition = light.Position;
    }

    /// <param name="Name">Part of the templates' ids.</param>
    /// <param name="Build">Builds the model for a detail level.</param>
    /// <param name="Selected">Plays when the building is selected.</param>
    /// <param name="AddView">Adds the component for the building's root, and its label if it has one.</param>
    private sealed record Kind(string Name, Func<int, BuildingModel> Build, AudioEvent Selected, Func<SceneObject, BuildingView> AddView);
}
