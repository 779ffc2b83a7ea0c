using static ArmourKit;

/// <summary>Models of objects that skills drop. Feet at y = 0, forward is +z.</summary>
public static class LandedModels
{
    /// <summary>Height of the bunker's openings, and their distance from its centre.</summary>
    public const float SlitHeight = 2.5f, SlitDistance = 2.1f;

    public const int Doors = 4;

    /// <summary>Distance of the pod's door hinges from its centre.</summary>
    private const float Hinge = 1.7f;

    private static readonly Paint s_hazard = Paint.Hex(0xF0C040, 0.3f);

    /// <summary>Low hexagonal bunker with glowing openings. Its head is a pair of barrels that fires through one of them.</summary>
    public static GunModel Bunker => field ??= MakeBunker();

    /// <summary>Tripod with a rotating barrel.</summary>
    public static GunModel FieldTurret => field ??= MakeFieldTurret();

    /// <summary>Pod with four doors around a column: "door0" to "door3".</summary>
    public static Rig DropPod => field ??= MakeDropPod();

    /// <summary>Generator with a "mast" and a "light".</summary>
    public static Rig ShieldGenerator => field ??= MakeShieldGenerator();

    private static GunModel MakeBunker()
    {
        var gun = new GunModel { Light = Color.Rgb(0xFFD23C) };
        gun.Add("base", Hard(Gunmetal, b =>
        {
            b.Hexagon(0.2f, 3.6f, 0.4f, 0.98f);
            b.Fill = White;
            b.Hexagon(1.15f, 3.3f, 1.6f, 0.88f);

            // Visible when the roof is gone.
            b.Fill = Dark;
            b.Hexagon(1.94f, 2.5f, 0.08f, 1);
            b.Fill = Gunmetal;
            b.Around(3, () => b.Box(0, 2.0f, 1.5f, 0.3f, 0.3f, 2.2f, 0.05f), 20);
            b.Fill = Steel;
            b.Lathe(8, default, new(0.8f, 1.9f), new(0.7f, 2.25f), new(0, 2.25f));

            b.Fill = Blue;
            b.Around(6, () => b.At(Matrix4x4.CreateRotationX(-0.24f) * Matrix4x4.CreateTranslation(0, 1.1f, 3.06f), () => b.Box(new(0, 0, 0), new(1.7f, 1.15f, 0.3f), 0.1f, new(0.8f, 1))));
            b.Fill = BlueDark;
            b.Around(6, () => b.At(Matrix4x4.CreateRotationX(-0.22f) * Matrix4x4.CreateTranslation(0, 1.1f, 3.5f), () => b.Box(new(0, 0, 0), new(0.66f, 1.9f, 0.5f), 0.12f)), 30);
            b.Fill = Signal;
            b.Around(6, () => b.Box(0, 0.42f, 3.45f, 1.3f, 0.12f, 0.2f, 0.03f));
        }), -1, default);
        gun.Add("turret", Hard(Gunmetal, b => b.Mirrored(() =>
        {
            b.Fill = Gunmetal;
            b.Tube(0.3f, 0, 0, 1.9f, 0.24f, 0.2f, 0.12f, 8);
            b.Fill = Signal;
            b.Hoop(0.3f, 0, 1.1f, 0.3f, 0.24f, 8);
        })), -1, new(0, SlitHeight, SlitDistance));
        gun.Add("lamp", Hard(Cyan, b => b.Around(6, () => b.At(Matrix4x4.CreateRotationX(-0.6f) * Matrix4x4.CreateTranslation(0, 2.36f, 2.46f), () => b.Box(0, 0, 0, 2.0f, 0.4f, 0.14f, 0.04f)))), -1, default);

        // Flies off when the bunker is destroyed.
        gun.Add("roof", Hard(Dark, b =>
        {
            b.Hexagon(2.35f, 2.8f, 0.9f, 0.76f);
            b.Fill = Blue;
            b.Hexagon(2.95f, 2.45f, 0.36f, 0.96f);
            b.Fill = Panel;
            b.Hexagon(3.35f, 2.2f, 0.5f, 0.6f);
            b.Fill = Gunmetal;
            b.Lathe(10, default, new(0.9f, 3.5f), new(0.85f, 3.75f), new(0, 3.75f));
            b.Fill = White;
            b.Box(0, 3.8f, 0, 0.9f, 0.12f, 0.3f, 0.04f);
            b.Around(6, () => b.At(Matrix4x4.CreateRotationX(-0.6f) * Matrix4x4.CreateTranslation(0, 2.35f, 2.5f), () => b.Box(0, 0, 0, 0.28f, 0.95f, 0.5f, 0.06f)), 30);
            b.Fill = Steel;
            b.Rod(new(0.8f, 3.3f, -1.2f), new(0.8f, 4.7f, -1.2f), 0.13f, 0.1f, 5);
            b.Fill = Amber;
            b.Ball(new(0.8f, 4.75f, -1.2f), new(0.2f, 0.2f, 0.2f), 5, 4);
        }), -1, default);
        gun.Muzzle(GunModel.Head, 0, 0, 2.1f);
        return gun;
    }

    private static GunModel MakeFieldTurret()
    {
        const float Hip = 1.75f, Axis = 0.6f;
        var gun = new GunModel { Light = Color.Rgb(0xFFD23C) };
        gun.Add("hub", Hard(Gunmetal, b =>
        {
            b.Lathe(12, default, new(0.5f, 0.75f), new(1.05f, 1.1f), new(1.1f, 1.6f), new(0.8f, 1.85f), new(0, 1.85f));
            b.Fill = White;
            b.Around(3, () => b.Box(new(0, 1.4f, 1.0f), new(0.9f, 0.8f, 0.5f), 0.12f, new(0.8f, 0.8f)));
        }), -1, default);
        gun.Add("turret", Hard(White, b =>
        {
            b.Box(new(0, 0.62f, -0.2f), new(1.5f, 1.25f, 2.1f), 0.24f, new(0.8f, 0.85f));
            b.Fill = Blue;
            b.Box(new(0, 1.3f, -0.3f), new(0.85f, 0.22f, 1.4f), 0.08f);
            b.Fill = Gunmetal;
            b.Rod(new(0, Axis, 0.8f), new(0, Axis, 1.3f), 0.72f, 0.66f, 10);
            b.Fill = s_hazard;
            b.Mirrored(() => b.At(Matrix4x4.CreateRotationZ(MathF.PI / 2) * Matrix4x4.CreateTranslation(1.35f, 0.45f, -0.55f),
                () => b.Lathe(10, default, new(0.75f, -0.4f), new(0.8f, -0.3f), new(0.8f, 0.3f), new(0.75f, 0.4f), new(0, 0.4f))));
            b.Fill = Cyan;
            b.Box(0, 1.3f, 0.62f, 0.8f, 0.16f, 0.2f, 0.03f);
        }), -1, new(0, Hip, 0));
        gun.Add("lamp", Hard(Cyan, b => b.Lathe(12, default, new(1.14f, 1.62f), new(1.14f, 1.74f), new(0, 1.74f))), -1, default);

        // The barrels are modelled along the x axis of their part, which is rotated to point forward.
        gun.Add("barrel", Hard(Steel, b =>
        {
            for (int i = 0; i < 5; i++)
            {
                (float y, float z) = MathF.SinCos(i * MathF.Tau / 5);
                b.Fill = i == 0 ? s_hazard : Steel;
                b.Rod(new(0, y * 0.4f, z * 0.4f), new(3.3f, y * 0.4f, z * 0.4f), 0.17f, 0.15f, 7);
            }
            b.Fill = Gunmetal;
            b.Rod(new(0.9f, 0, 0), new(1.2f, 0, 0), 0.62f, 0.62f, 10);
            b.Rod(new(2.7f, 0, 0), new(3.05f, 0, 0), 0.62f, 0.62f, 10);
        }), GunModel.Head, new(0, Axis, 1.2f), Quaternion.CreateFromAxisAngle(Vector3.UnitY, -MathF.PI / 2));

        Shape leg = Hard(White, b =>
        {
            b.Fill = Steel;
            b.Rod(default, new(0, -1.05f, 2.1f), 0.26f, 0.2f, 7);
            b.Fill = White;
            b.At(Matrix4x4.CreateRotationX(0.46f) * Matrix4x4.CreateTranslation(0, -0.32f, 0.95f), () => b.Box(new(0, 0, 0), new(0.78f, 0.55f, 1.5f), 0.14f, new(0.7f, 0.9f)));
            b.Fill = Blue;
            b.Box(new(0, -1.08f, 2.15f), new(1.15f, 0.36f, 1.15f), 0.12f, new(0.7f, 0.7f));
        });
        for (int i = 0; i < 3; i++)
        {
            var yaw = Quaternion.CreateFromAxisAngle(Vector3.UnitY, MathF.PI + (i * MathF.Tau / 3));
            gun.Add($"leg{i}", leg, -1, new Vector3(0, 1.25f, 0) + Vector3.Transform(new Vector3(0, 0, 0.85f), yaw), yaw);
        }
        gun.Muzzle(GunModel.Head, 0, Axis, 4.6f);
        gun.Mark("vent", GunModel.Head, 0, 1.4f, 0.3f);
        gun.Mark("shells0", GunModel.Head, 0.8f, 0.9f, 0.5f);
        return gun;
    }

    private static Rig MakeDropPod()
    {
        var rig = new Rig { Height = 6, Footprint = 2.6f };
        rig.Add(new Part(Hard(Gunmetal, b =>
        {
            b.Lathe(12, default, new(2.2f, 0), new(2.3f, 0.3f), new(1.9f, 0.55f), new(0, 0.55f));
            b.Fill = Signal;
            b.Around(4, () => b.Box(0, 0.42f, 1.98f, 0.7f, 0.16f, 0.3f, 0.04f), 45);
            b.Fill = Steel;
            b.Rod(new(0, 0.5f, 0), new(0, 4.9f, 0), 0.55f, 0.42f, 8);
            b.Fill = Cyan;
            b.Around(4, () => b.Box(0, 2.6f, 0.5f, 0.24f, 3.2f, 0.14f, 0.03f));
            b.Fill = White;
            b.Lathe(8, default, new(1.2f, 4.7f), new(1.3f, 5.0f), new(0.95f, 5.6f), new(0.4f, 5.95f), new(0, 5.95f));
            b.Fill = Blue;
            b.Lathe(8, default, new(1.36f, 4.85f), new(1.36f, 5.1f), new(0, 5.1f));
            b.Fill = Amber;
            b.Ball(new(0, 6.05f, 0), new(0.24f, 0.24f, 0.24f), 6, 4);
        }), -1, default) { Name = "core" });

        // A closed door stands on its hinge and leans inwards. Its inner side is the ramp.
        Shape door = Hard(White, b =>
        {
            b.Box(new(0, 2.2f, 0), new(2.7f, 4.3f, 0.4f), 0.12f, new(0.62f, 0.9f));
            b.Fill = Blue;
            b.Box(new(0, 1.9f, 0.16f), new(1.2f, 3.2f, 0.3f), 0.08f, new(0.7f, 0.9f));
            b.Fill = Cyan;
            b.Box(0, 3.4f, 0.28f, 0.7f, 0.2f, 0.14f, 0.03f);
            b.Fill = Dark;
            b.Box(new(0, 2.1f, -0.16f), new(1.7f, 3.7f, 0.22f), 0.05f, new(0.7f, 1));
            b.Fill = Signal;
            for (int i = 0; i < 5; i++)
                b.Box(0, 0.8f + (i * 0.7f), -0.26f, 1.2f - (i * 0.08f), 0.16f, 0.12f, 0.03f);
        });
        for (int i = 0; i < Doors; i++)
        {
            var yaw = Quaternion.CreateFromAxisAngle(Vector3.UnitY, i * MathF.Tau / Doors);
            rig.Add(new Part(door, -1, new Vector3(0, 0.35f, 0) + Vector3.Transform(new Vector3(0, 0, Hinge), yaw))
            {
                Name = $"door{i}",
                Rest = yaw * Quaternion.CreateFromAxisAngle(Vector3.UnitX, -0.13f),
            });
        }
        return rig;
    }

    private static Rig MakeShieldGenerator()
    {
        var rig = new Rig { Height = 5, Footprint = 2 };
        int foot = rig.Add(new Part(Hard(Gunmetal, b =>
        {
            b.Lathe(12, default, new(1.7f, 0), new(1.75f, 0.25f), new(1.3f, 0.5f), new(0, 0.5f));
            b.Fill = White;
            b.Around(3, () => b.Box(new(0, 0.75f, 1.05f), new(1.0f, 1.5f, 1.1f), 0.18f, new(0.7f, 0.5f), new(0, -0.25f)));
            b.Fill = Blue;
            b.Around(3, () => b.Box(new(0, 0.7f, 1.12f), new(0.5f, 1.3f, 1.1f), 0.1f, new(0.7f, 0.5f), new(0, -0.25f)));
            b.Fill = Signal;
            b.Around(3, () => b.Box(0, 0.35f, 1.5f, 0.7f, 0.14f, 0.24f, 0.03f), 60);
        }), -1, default) { Name = "base" });
        int mast = rig.Add(new Part(Hard(Steel, b =>
        {
            b.Rod(new(0, -1.6f, 0), new(0, 2.0f, 0), 0.34f, 0.24f, 8);
            b.Fill = Blue;
            b.Lathe(10, default, new(0.72f, 0.3f), new(0.72f, 0.6f), new(0, 0.6f));
            b.Lathe(10, default, new(0.6f, 1.2f), new(0.6f, 1.46f), new(0, 1.46f));
        }), foot, new(0, 1.7f, 0)) { Name = "mast" });
        rig.Add(new Part(Hard(Cyan, b =>
        {
            b.Crease(20);
            b.Tower(6, new(0, -0.75f, 0, 0, 0, CyanSoft), new(0, 0, 0, 0.62f, 0.62f, Cyan), new(0, 0.95f, 0, 0, 0, Cyan));
        }), mast, new(0, 2.7f, 0)) { Name = "light" });
        return rig;
    }

    /// <summary>Six-sided slab with a flat side in front.</summary>
    /// <param name="b">Builder of the model.</param>
    /// <param name="y">Height of its centre.</param>
    /// <param name="radius">Distance of its sides from the centre, at the bottom.</param>
    /// <param name="height">Full height.</param>
    /// <param name="taper">Scale of the upper side.</param>
    private static void Hexagon(this MeshBuilder b, float y, float radius, float height, float taper)
    {
        const float SidePerRadius = 1.1547f;
        b.Around(3, () => b.Box(new(0, y, 0), new(radius * SidePerRadius, height, radius * 2), 0.1f, new(taper, taper)));
    }
}
