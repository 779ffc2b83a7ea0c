using static ArmourKit;

/// <summary>Shared parts of all turrets, and shapes that only guns need.</summary>
/// <remarks>
/// Form 1 is the first turret, form 2 its left evolution (with a band), form 3 its right one (with a skirt of armour). Heads
/// are modelled around the joint that rotates them.
/// </remarks>
public static class TurretKit
{
    /// <summary>
    /// Height of the head's joint, height of the barrels above it, and scale of the head. Together they define the height of
    /// every straight shot: 0.765 + 0.9 * 1.15 = 1.8.
    /// </summary>
    public const float Neck = 0.765f, Bore = 0.9f, HeadSize = 1.15f;

    public static readonly Paint
        Iron = Paint.Hex(0x4A5466, 0.7f),
        Wood = Paint.Hex(0xA8683A, 0.25f),
        WoodDark = Paint.Hex(0x6E4228, 0.2f);

    /// <summary>White lamp for one level of a gun.</summary>
    public static Mesh LevelLamp => field ??= Hard(Gunmetal, b =>
    {
        b.Box(0, 0.1f, 0, 0.96f, 0.2f, 0.86f, 0.06f);
        b.Fill = Paint.Hex(0xFFFFFF, 0.2f, 0.9f);
        b.Box(0, 0.4f, 0, 0.6f, 0.44f, 0.64f, 0.1f);
    }).Alone(1, 0.3f);

    /// <summary>Creates a turret with base, head, lamp, and the parts that distinguish the forms.</summary>
    public static GunModel Turret(Paint color, Color light, int form, Shape head)
    {
        var gun = new GunModel { Light = light };
        gun.Add("base", Foot, -1, default);
        gun.Add("turret", head, -1, new(0, Neck, 0), size: HeadSize);
        gun.Add("lamp", Lamp, -1, default);
        if (form == 2)
            gun.Add("band", Band(color), -1, default);
        if (form == 3)
            gun.Add("skirt", Skirt(color), -1, default);
        return gun;
    }

    /// <summary>Rotation of a barrel that points up by the given angle.</summary>
    public static Quaternion Raised(float degrees) => Quaternion.CreateFromAxisAngle(Vector3.UnitX, -degrees * MathF.PI / 180);

    /// <summary>Base of all turrets. Small, so that the heads define the outline.</summary>
    private static Shape Foot => field ??= Hard(Gunmetal, b =>
    {
        b.Lathe(16, default, new(2.55f, 0), new(2.55f, 0.18f), new(2.42f, 0.32f), new(0, 0.32f));
        b.Fill = Dark;
        b.Lathe(16, default, new(2.08f, 0.32f), new(2.02f, 0.42f), new(0, 0.42f));
        b.Fill = White;
        b.Lathe(8, default, new(1.8f, 0.40f), new(1.65f, 0.6f), new(1.25f, 0.78f), new(0, 0.78f));
        b.Fill = Blue;
        b.Around(4, () => b.Box(new(0, 0.56f, 1.58f), new(0.8f, 0.32f, 0.36f), 0.08f, new(0.8f, 0.6f)), 45);
        b.Fill = Signal;
        b.Around(4, () => b.Box(0, 0.20f, 2.48f, 0.7f, 0.15f, 0.2f, 0.03f), 45);
    });

    /// <summary>Ring of light on the base, bright while the skill is ready.</summary>
    private static Shape Lamp => field ??= Hard(Cyan,
        b => b.Lathe(16, default, new(2.36f, 0.30f), new(2.36f, 0.37f), new(2.12f, 0.38f), new(0, 0.38f)));

    /// <summary>Second form: a band in the family's colour around the base.</summary>
    private static Shape Band(Paint color) => Hard(color, b =>
    {
        b.Lathe(12, default, new(2.04f, 0.40f), new(2.04f, 0.62f), new(1.78f, 0.72f), new(0, 0.72f));
        b.Fill = White;
        b.Lathe(12, default, new(1.72f, 0.70f), new(1.45f, 0.82f), new(0, 0.82f));
        b.Around(6, () => b.Box(new(0, 0.54f, 1.94f), new(0.44f, 0.40f, 0.36f), 0.08f, new(0.8f, 0.6f)), 30);
    });

    /// <summary>Third form: eight armour plates around the base, which give it the outline of a cogwheel from above.</summary>
    private static Shape Skirt(Paint color) => Hard(White, b =>
    {
        b.Around(8, () =>
        {
            b.Fill = White;
            b.At(Matrix4x4.CreateRotationX(-0.62f) * Matrix4x4.CreateTranslation(0, 0.54f, 2.68f),
                () => b.Box(new(0, 0, 0), new(1.65f, 1.25f, 0.34f), 0.12f, new(0.72f, 1)));
            b.Fill = color;
            b.At(Matrix4x4.CreateRotationX(-0.62f) * Matrix4x4.CreateTranslation(0, 0.60f, 2.75f),
                () => b.Box(new(0, 0.1f, 0), new(0.6f, 0.85f, 0.34f), 0.08f, new(0.72f, 1)));
        }, 22.5f);
        b.Fill = BlueDark;
        b.Lathe(12, default, new(1.95f, 0.40f), new(1.85f, 0.64f), new(1.4f, 0.80f), new(0, 0.80f));
    });

    /// <summary>Barrel with a dark opening.</summary>
    public static void Tube(this MeshBuilder b, float x, float y, float z, float length, float startRadius, float endRadius, float bore,
        int sides = 12, Paint? inside = null, float depth = 0.7f)
    {
        Paint p = b.Fill, lip = p.Lighter(1.2f), dark = inside ?? Dark;
        float end = z + length;
        b.Trunk(sides, new Ring(x, y, z, startRadius, startRadius, p), new Ring(x, y, end, endRadius, endRadius, p),
            new Ring(x, y, end, endRadius, endRadius, lip),
            new Ring(x, y, end, bore, bore, lip), new Ring(x, y, end, bore, bore, dark),
            new Ring(x, y, end - depth, bore * 0.85f, bore * 0.85f, dark));
    }

    /// <summary>Open ring around a barrel.</summary>
    public static void Hoop(this MeshBuilder b, float x, float y, float z, float radius, float width, int sides = 12)
    {
        float inner = radius * 0.84f;
        b.Loft([new(x, y, z - width / 2, inner, inner, b.Fill), new(x, y, z - width / 2, radius, radius, b.Fill),
            new(x, y, z + width / 2, radius, radius, b.Fill),
            new(x, y, z + width / 2, inner, inner, b.Fill)], sides, Vector3.UnitX, Vector3.UnitY, 0.5f, 0, Vector3.UnitZ, true);
    }

    /// <summary>Six-sided crystal with a slanted tip.</summary>
    public static void Crystal(this MeshBuilder b, Vector3 root, Vector3 tip, float radius)
    {
        Vector3 axis = Vector3.Normalize(tip - root), side = Vector3.Normalize(Vector3.Cross(axis,
            MathF.Abs(axis.Y) > 0.8f ? Vector3.UnitX : Vector3.UnitY));
        Paint deep = Paint.Hex(0x5CB4E8, 0.9f, 0.10f), pale = Paint.Hex(0xDCF6FF, 0.9f, 0.22f);
        b.Crease(12);
        b.Loft([new(root, radius * 0.75f, radius * 0.75f, deep), new(Vector3.Lerp(root, tip, 0.62f), radius, radius, deep.Mix(pale, 0.6f)),
            new(tip, 0.01f, 0.01f, pale)], 6, side, Vector3.Cross(side, axis));
        b.Crease(42);
    }

    /// <summary>Rough lump of black crust.</summary>
    public static void Crust(this MeshBuilder b, Vector3 at, Vector3 size, float turn)
    {
        Paint top = Paint.Hex(0x4A3A42, 0.15f), low = Paint.Hex(0x241C24, 0.1f);
        b.At(Matrix4x4.CreateRotationY(turn) * Matrix4x4.CreateTranslation(at), () =>
        {
            b.Crease(10);
            b.Loft([new(0, -size.Y, 0, size.X * 0.85f, size.Z * 0.85f, low), new(0, 0, 0, size.X, size.Z, low),
                new(0, size.Y * 0.8f, 0, size.X * 0.72f, size.Z * 0.72f, top), new(0, size.Y, 0, size.X * 0.3f, size.Z * 0.3f, top)],
                6, Vector3.UnitX, Vector3.UnitZ, 0.5f, 0.16f, Vector3.UnitY);
            b.Crease(42);
        });
    }

    /// <summary>Builds in a rotated space whose y axis points forward and whose z axis points down, for lying cylinders and cones.</summary>
    public static void Ahead(this MeshBuilder b, Action body) => b.At(Matrix4x4.CreateRotationX(MathF.PI / 2), body);
}
