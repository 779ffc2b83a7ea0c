using static ArmourKit;

/// <summary>Models of the main building in its five stages. Each stage adds parts to the previous one.</summary>
/// <remarks>
/// The gun stands on a low deck in front, because from the roof it would shoot over near enemies. Sockets: "gun", "door"
/// for the <see cref="Door"/>, and "smoke0" to "smoke2".
/// </remarks>
public static class CommandCentres
{
    private const float HullBack = -1.5f;
    private const float TouchdownTime = 0.86f;          // as a share of the landing

    private static readonly Paint s_gold = Paint.Hex(0xE8B040, 0.6f);

    public static IReadOnlyList<Rig> Stages => field ??= [Build(1), Build(2), Build(3), Build(4), Build(5)];

    /// <summary>Ramp in the left wall, hinged at its lower edge. A rotation of 105 degrees around z opens it to the ground.</summary>
    public static Mesh Door => field ??= Hard(Panel, b =>
    {
        b.Box(0, 1.4f, 0, 0.28f, 2.8f, 2.3f, 0.08f);
        b.Fill = Signal;
        b.Box(-0.06f, 1.4f, 1.0f, 0.26f, 2.6f, 0.2f, 0.04f);
        b.Box(-0.06f, 1.4f, -1.0f, 0.26f, 2.6f, 0.2f, 0.04f);
        b.Fill = Dark;
        for (int i = 0; i < 4; i++)
            b.Box(0.06f, 0.5f + i * 0.6f, 0, 0.26f, 0.16f, 1.6f, 0.03f);
    }).Alone(1, 0.4f);

    /// <summary>The building in separate parts, for its wreck.</summary>
    public static Rig Ruin => field ??= BuildRuin();

    public static AnimationClip LandingClip => field ??= new("land", 2.5f, Land, (0.2f, MainBuildingLandingSFX.Braking), (TouchdownTime, MainBuildingLandingSFX.Touchdown));

    /// <summary>Plays the landing when the trigger "spawn_animate" is set.</summary>
    public static StateMachine Landing => field ??= new StateMachine(
        new AnimationState(LandingClip) { Fade = 0, When = [Condition.Triggered("spawn_animate")] },
        new AnimationState(new AnimationClip("stand", 1, (_, _, _) => { })) { IsLoop = true, Fade = 0, When = [] });

    /// <summary>Falls fast, slows down with its engines, and then settles on its legs.</summary>
    private static void Land(Pose pose, float time, float own)
    {
        float left = MathF.Max(0, 1 - (time / TouchdownTime)), settling = MathF.Max(0, (time - TouchdownTime) / (1 - TouchdownTime));
        pose.Shift[0] = new Vector3(0, (60 * left * left) - (0.5f * MathF.Sin(settling * MathF.PI)), 0);
        pose.Set(0, 3 * left * MathF.Sin(time * 19), 0, 3 * left * MathF.Cos(time * 23));
    }

    private static Rig Build(int stage)
    {
        var rig = new Rig { Height = 6 + (1.5f * stage), Footprint = 8, ShadeReach = 3.2f, ShadeStrength = 0.8f };
        rig.Add(Hard(Gunmetal, b =>
        {
            b.Foot();
            b.Legs();
            b.GunDeck();
            b.At(Matrix4x4.CreateScale(0.82f + 0.05f * stage) * Matrix4x4.CreateTranslation(0, 0, HullBack), () =>
            {
                b.Hull();
                b.Roof(stage);
                if (stage >= 2)
                    b.Bridge();
                if (stage >= 3)
                    b.Tanks();
                if (stage >= 4)
                    b.Wings();
                if (stage >= 5)
                    b.Spire();
            });
        }), -1, 0, 0, 0);
        return rig.Mark("gun", 0, 0, 2.0f, 4.7f).Mark("door", 0, -5.0f, 1.3f, HullBack)
            .Mark("smoke0", 0, -2.6f, 4.6f, 0.6f).Mark("smoke1", 0, 2.8f, 4.4f, -2.2f).Mark("smoke2", 0, 0, 5.5f, -3.5f);
    }

    private static Rig BuildRuin()
    {
        var rig = new Rig { Height = 8, Footprint = 8 };
        rig.Add(new Part(Hard(Gunmetal, b =>
        {
            b.Foot();
            b.GunDeck();
            // remains of the walls
            b.Tower(8, new(0, 0.8f, HullBack, 4.2f, 4.2f, Panel), new(0, 2.1f, HullBack, 4.2f, 4.2f, White), new(0, 2.0f, HullBack, 3.7f, 3.7f, Dark),
                new(0, 1.1f, HullBack, 3.6f, 3.6f, Dark));
        }), -1, default) { Name = "base" });
        Shape wall = Hard(White, b =>
        {
            b.Box(new(0, 0, 0), new(3.6f, 3.2f, 0.5f), 0.14f, new(0.85f, 1));
            b.Fill = Dark;
            b.Box(0, 0.4f, 0.1f, 1.95f, 0.42f, 0.5f, 0.06f);
        });
        Shape leg = Hard(Blue, b => b.Box(new(0, 0, 0), new(1.8f, 3.9f, 1.0f), 0.22f, new(0.72f, 0.9f)));
        for (int i = 0; i < 8; i++)
        {
            (float sine, float cosine) = MathF.SinCos(i * MathF.Tau / 8);
            var rest = Rotations.FromAngles(-18, i * 45, 0);
            rig.Add(new Part(i % 2 == 0 ? wall : leg, -1, new Vector3(sine * 4.5f, 2.8f, (cosine * 4.5f) + HullBack)) { Name = $"piece{i}", Rest = rest });
        }
        rig.Add(new Part(Hard(Blue, b => b.Roof(2)), -1, new Vector3(0, 0, HullBack)) { Name = "roof" });
        return rig;
    }

    /// <summary>Base with a ring of light.</summary>
    private static void Foot(this MeshBuilder b)
    {
        b.Fill = Gunmetal;
        b.Lathe(16, default, new(7.3f, 0), new(7.3f, 0.45f), new(6.9f, 0.75f), new(0, 0.75f));
        b.Fill = CyanSoft;
        b.Lathe(16, new(0, 0.76f, 0), new(6.45f, 0), new(6.45f, 0.05f), new(6.2f, 0.06f), new(0, 0.06f));
        b.Fill = Steel;
        b.Lathe(16, new(0, 0.8f, 0), new(6.05f, 0), new(5.9f, 0.35f), new(0, 0.36f));
    }

    /// <summary>Four landing legs.</summary>
    private static void Legs(this MeshBuilder b) => b.Around(4, () =>
    {
        Matrix4x4 lean = Matrix4x4.CreateRotationX(-0.62f);
        b.Fill = Blue;
        b.At(lean * Matrix4x4.CreateTranslation(0, 2.55f, 5.7f), () => b.Box(new(0, 0, 0), new(1.8f, 3.9f, 1.0f), 0.22f, new(0.72f, 0.9f)));
        b.Fill = White;
        b.At(lean * Matrix4x4.CreateTranslation(0, 2.75f, 5.98f), () => b.Box(new(0, 0, 0), new(1.1f, 2.8f, 0.9f), 0.18f, new(0.72f, 0.9f)));
        b.Fill = Gunmetal;
        b.Box(new(0, 0.55f, 7.2f), new(2.5f, 1.1f, 1.9f), 0.25f, new(0.8f, 0.75f));
        b.Fill = Amber;
        b.Box(0, 0.95f, 7.95f, 0.9f, 0.18f, 0.2f, 0.04f);
    }, 45);

    private static void GunDeck(this MeshBuilder b) => b.At(Matrix4x4.CreateTranslation(0, 0, 4.7f), () =>
    {
        b.Fill = Panel;
        b.Lathe(12, default, new(3.0f, 0.7f), new(2.75f, 1.7f), new(2.5f, 1.95f), new(0, 1.96f));
        b.Fill = Blue;
        b.Lathe(12, default, new(2.85f, 1.3f), new(2.82f, 1.6f), new(0, 1.6f));
        b.Fill = Cyan;
        b.Around(7, () => b.Box(0, 1.15f, 2.9f, 0.8f, 0.14f, 0.12f, 0.03f), -90 + 22.5f);
    });

    /// <summary>Eight sloped walls, white and blue, with windows between the ribs.</summary>
    private static void Hull(this MeshBuilder b)
    {
        b.Fill = White;
        b.Tower(8, new(0, 1.1f, 0, 4.9f, 4.9f, Panel), new(0, 1.9f, 0, 5.0f, 5.0f, White), new(0, 4.1f, 0, 4.25f, 4.25f, White),
            new(0, 4.45f, 0, 3.9f, 3.9f, White.Lighter(1.1f)), new(0, 4.46f, 0, 0, 0, Panel));
        b.Around(8, () =>
        {
            Matrix4x4 wall = Matrix4x4.CreateRotationX(-0.34f);
            b.Fill = Panel;
            b.At(wall * Matrix4x4.CreateTranslation(0, 2.95f, 4.38f), () => b.Box(0, 0, 0, 2.4f, 1.5f, 0.25f, 0.1f));
            b.Fill = Dark;
            b.At(wall * Matrix4x4.CreateTranslation(0, 3.30f, 4.39f), () => b.Box(0, 0, 0, 1.95f, 0.42f, 0.34f, 0.06f));
            b.Fill = Cyan;
            b.At(wall * Matrix4x4.CreateTranslation(0, 3.30f, 4.43f), () => b.Box(0, 0, 0, 1.65f, 0.17f, 0.36f, 0.03f));
        }, 45);
        b.Fill = BlueDark;
        b.Around(8, () => b.At(Matrix4x4.CreateRotationX(-0.32f) * Matrix4x4.CreateTranslation(0, 2.75f, 4.87f), () => b.Box(0, 0, 0, 0.7f, 3.6f, 0.7f, 0.16f)), 22.5f);
    }

    private static void Roof(this MeshBuilder b, int stage)
    {
        if (stage == 1)                 // a flat cap with a skylight, and one lonely mast
        {
            b.Fill = Blue;
            b.Lathe(8, default, new(3.3f, 4.4f), new(2.5f, 5.15f), new(1.9f, 5.3f), new(0, 5.3f));
            b.Fill = White;
            b.Around(4, () => b.Box(new(0, 5.0f, 2.5f), new(1.1f, 0.7f, 1.5f), 0.14f, new(0.8f, 0.8f)), 45);
            b.Fill = Gunmetal;
            b.Lathe(12, default, new(1.6f, 5.2f), new(1.5f, 5.55f), new(0, 5.55f));
            b.Fill = CyanSoft;
            b.Lathe(12, default, new(1.1f, 5.5f), new(0.85f, 5.9f), new(0, 6.1f));
            b.Fill = Steel;
            b.Rod(new(0, 4.8f, -2.5f), new(0, 8.4f, -2.5f), 0.18f, 0.09f, 6);
            b.Fill = Amber;
            b.Ball(new(0, 8.45f, -2.5f), new(0.24f, 0.24f, 0.24f), 6, 4);
            return;
        }
        b.Fill = stage == 5 ? s_gold : Blue;
        b.Lathe(8, default, new(3.4f, 4.4f), new(3.5f, 4.75f), new(3.15f, 5.6f), new(2.8f, 5.85f), new(0, 5.86f));
        b.Fill = White;
        b.Around(8, () => b.At(Matrix4x4.CreateRotationX(-0.28f) * Matrix4x4.CreateTranslation(0, 5.15f, 3.12f), () => b.Box(0, 0, 0, 1.5f, 0.62f, 0.3f, 0.1f)), 45);
        b.Fill = Steel;
        b.Lathe(16, default, new(2.2f, 5.8f), new(2.2f, 6.1f), new(1.95f, 6.3f), new(0, 6.3f));
        b.Fill = Cyan;
        b.Lathe(16, default, new(2.3f, 5.92f), new(2.3f, 5.99f), new(0, 6.0f));
    }

    private static void Bridge(this MeshBuilder b)
    {
        b.Fill = White;
        b.Box(new(0, 6.9f, -1.0f), new(3.2f, 2.2f, 2.6f), 0.3f, new(0.75f, 0.7f));
        b.Fill = Dark;
        b.Box(0, 7.05f, 0.05f, 2.2f, 0.55f, 0.5f, 0.08f);
        b.Fill = Cyan;
        b.Box(0, 7.05f, 0.24f, 1.9f, 0.26f, 0.3f, 0.04f);
        b.Fill = Blue;
        b.Box(0, 8.05f, -1.1f, 1.9f, 0.4f, 1.4f, 0.12f);
        b.Fill = Steel;
        b.Rod(new(0.75f, 8.0f, -1.6f), new(0.75f, 10.6f, -1.6f), 0.14f, 0.07f, 6);
        b.Rod(new(-0.7f, 8.0f, -1.6f), new(-0.7f, 9.5f, -1.6f), 0.12f, 0.06f, 6);
        b.Fill = Amber;
        b.Ball(new(0.75f, 10.65f, -1.6f), new(0.19f, 0.19f, 0.19f), 6, 4);
        b.Fill = White;
        b.At(Matrix4x4.CreateRotationX(0.9f) * Matrix4x4.CreateTranslation(-0.7f, 9.2f, -1.3f),
            () => b.Lathe(10, default, new(0.15f, -0.15f), new(0.75f, 0.15f), new(0.95f, 0.38f), new(0.8f, 0.32f), new(0, 0.02f)));
    }

    private static void Tanks(this MeshBuilder b)
    {
        foreach (int side in (ReadOnlySpan<int>)[-1, 1])
        {
            Vector3 at = new(side * 3.6f, 0, -2.9f);
            b.Fill = Steel;
            b.Lathe(10, at, new(1.1f, 1.2f), new(1.1f, 5.3f), new(0.9f, 5.6f), new(0, 5.6f));
            b.Fill = White;
            b.Lathe(10, at, new(1.18f, 3.9f), new(1.18f, 4.8f), new(0, 4.81f));
            b.Fill = Dark;
            b.Lathe(10, at, new(0.6f, 5.55f), new(0.6f, 5.75f), new(0, 5.75f));
        }
    }

    /// <summary>Armour plates that open to both sides.</summary>
    private static void Wings(this MeshBuilder b) => b.Mirrored(() =>
    {
        b.Fill = Blue;
        b.At(Matrix4x4.CreateRotationZ(-0.30f) * Matrix4x4.CreateTranslation(4.7f, 5.1f, 0.3f), () => b.Box(new(0, 0, 0), new(0.9f, 4.6f, 3.8f), 0.22f, new(0.7f, 0.55f)));
        b.Fill = White;
        b.At(Matrix4x4.CreateRotationZ(-0.30f) * Matrix4x4.CreateTranslation(5.05f, 5.1f, 0.3f), () => b.Box(new(0, 0.1f, 0), new(0.6f, 3.6f, 2.8f), 0.18f, new(0.7f, 0.55f)));
        b.Fill = Cyan;
        b.At(Matrix4x4.CreateRotationZ(-0.30f) * Matrix4x4.CreateTranslation(5.3f, 5.3f, 0.3f), () => b.Box(0, 0, 0, 0.3f, 2.4f, 0.3f, 0.05f));
    });

    /// <summary>Column of light between four golden fins.</summary>
    private static void Spire(this MeshBuilder b) => b.At(Matrix4x4.CreateTranslation(0, 8.0f, -1.1f), () =>
    {
        b.Fill = Cyan;
        b.Crease(20);
        b.Tower(6, new(0, 0, 0, 0.6f, 0.6f, CyanSoft), new(0, 1.2f, 0, 0.85f, 0.85f, Cyan), new(0, 3.6f, 0, 0.5f, 0.5f, Cyan), new(0, 4.8f, 0, 0, 0, Cyan));
        b.Crease(42);
        b.Fill = s_gold;
        b.Around(4, () => b.Box(new(0, 1.6f, 1.1f), new(0.35f, 3.4f, 0.8f), 0.1f, new(0.7f, 0.35f), new(0, -0.35f)), 45);
    });
}
