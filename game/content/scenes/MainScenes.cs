// Stand-in until the town exists
using static Scenery;

/// <summary>The base between two battles.</summary>
public static class MainScenes
{
    private static readonly Vector3 s_base = new(0, GroundPlane.Height, 0);

    /// <summary>Of the turrets: x, z and the radius of the paved ground.</summary>
    private static readonly Vector3[] s_posts = [new(-14, 7, 3.6f), new(-14.5f, -5, 3.6f), new(-6.5f, -14, 3.6f), new(6, -14.5f, 3.6f)];

    private static readonly Vector3[] s_works = [new(14.5f, -3, 4), new(12.5f, 8.5f, 4), new(1, 14.5f, 4)];

    private static readonly Surface s_evening = new()
    {
        Lighting = new LightingPreset { Sun = new(2.0f, 1.32f, 0.92f), Sky = new(0.27f, 0.30f, 0.58f), Rim = new(0.50f, 0.42f, 0.86f), Bloom = 0.95f, Vignette = 0.7f },
    };

    public static SceneTemplate MainScene => new("MainScene", Build, new MainSceneInstaller().InstallBindings);

    private static void Build(Scene scene)
    {
        scene.Add("Camera", o =>
        {
            o.Transform.Rotation = Rotations.FromAngles(36, 0, 0);
            o.Transform.Position = s_base + new Vector3(-9, 2.5f, 0) - (o.Transform.Forward * 120);
            o.Add(new Camera { HalfHeight = 20 });
        });
        scene.Add("Sun", o =>
        {
            o.Transform.LookAlong(new Vector3(0.8f, -0.55f, 0.22f));
            o.Add(new Light());
        });
        scene.Add("Ground", o =>
        {
            o.Transform.Position = s_base;
            o.Add(new Ground
            {
                Surface = s_evening,
                Paving = new Paving(Vector2.Zero, 50, 10, [.. s_posts, .. s_works]),
                Roads = [new(-60, -14, -8, 0)],
                Craters = [new(-31, -21, 4.6f, 1.8f), new(-36, 8, 2.8f, 1.2f), new(14, 27, 3.4f, 1.4f)],
            });
            o.Add(new StaticMeshes { Things = Surroundings().Things });
        });
        Stand(scene, "Command centre", Vector3.Zero, 230, o =>
        {
            o.Add(Marks.Glow(14));
            o.Add(new RigModel { Rig = CommandCentres.Stages[3] }).Follow("gun").AddChild("Gun", gun => MainGuns.Gatling.AddTo(gun));
        });
        GunModel[] turrets = [Turrets.RocketLaunchers[0], Turrets.Cannons[1], Turrets.MachineGuns[1], Turrets.TeslaCoils[0]];
        foreach ((Vector3 post, GunModel turret) in s_posts.Zip(turrets))
            Stand(scene, "Turret", post, float.RadiansToDegrees(MathF.Atan2(post.X - 8, post.Y)), o => KeepWatch(turret.AddTo(o), post.X));
        foreach ((Vector3 position, Rig work) in s_works.Zip([BaseModels.Tanks, BaseModels.Reactor, BaseModels.Radar]))
            Stand(scene, "Works", position, 230, o => o.Add(new RigModel { Rig = work }));
        scene.Add("Menu", MainMenu.Build);
    }

    private static void KeepWatch(GunBody turret, float phase) => turret.Part("turret").Object.Add(new Lookout { Phase = phase });

    private static void Stand(Scene scene, string name, Vector3 position, float yaw, Action<SceneObject> build) => scene.Add(name, o =>
    {
        o.Transform.Position = s_base + new Vector3(position.X, 0, position.Y);
        o.Transform.Rotation = Rotations.FromAngles(0, yaw, 0);
        build(o);
    });

    private static Landscape Surroundings() => new Landscape(7)
        .Ring(BaseModels.Barricade, 22.5f, -52, -66, -112, -126, -140, -168, -182)
        .Put(BaseModels.Crate, 9.5f, -8.5f, 20).Put(BaseModels.Crate, 11.2f, -9.4f, 65).Put(BaseModels.Crate, -6.5f, 11.5f, 35).Put(BaseModels.Crate, 19, 3, 10)
        .Put(BaseModels.Lamp, -10.8f, 1, 0, 1.15f).Put(BaseModels.Lamp, -8.5f, -7.2f, 0, 1.15f).Put(BaseModels.Lamp, 0, -11.5f, 0, 1.15f).Put(BaseModels.Lamp, -19, 2, 0, 1.15f)
        .Put(Ribs, -32, 20, 70, 0.9f, 0.5f).Put(Skull, -21, 22, 200, 1, 0.3f)
        .Put(Spires[0], 25, 16, 20, 1.3f).Put(Spires[1], 20, 23, 200).Put(Spires[1], -43, -8, 90, 0.9f).Put(Spires[0], -9, 30, 140)
        .Put(Crystals, 22, 9, 10, 1.1f).Put(Crystals, -39, -13, 80).Put(Crystals, -13.5f, 25, 40, 0.8f).Put(Crystals, -16, -26, 40, 0.8f)
        .Cluster(Rocks, Plants, 24, -9, 1.3f).Cluster(Rocks, Plants, -41, -23, 1.5f).Cluster(Rocks, Plants, 3, 27, 1.2f)
        .Cluster(Rocks, Plants, -20, -28, 1.2f).Cluster(Rocks, Plants, -42, 14, 1.2f).Cluster(Rocks, Plants, 2, -28, 1.1f)
        .Scatter([.. Rocks, .. Plants, .. Plants], 90, new(56, 40), Rect.FromCorners(new(-56, -16), new(-10, 4)), Vector2.Zero, 24);
}
