using static ArmourKit;

/// <summary>Solid models of projectiles. The nose points to +z, the centre is the origin. A third larger than realistic, to be visible.</summary>
public static class Shots
{
    private static readonly Paint s_rocketRed = Paint.Hex(0xE8382C, 0.4f);

    /// <summary>Rocket in its tube, with a red nose and a white body.</summary>
    public static Shape Rocket => field ??= Hard(White, b => b.At(Matrix4x4.CreateScale(0.8f), () => BuildRocket(b)));

    /// <summary>Flying rocket with open fins.</summary>
    public static Shape FlyingRocket => field ??= Hard(White, b =>
    {
        BuildRocket(b);
        b.Fill = s_rocketRed;
        b.Box(0, 0, -0.85f, 1.7f, 0.14f, 0.7f, 0.02f);
        b.Box(0, 0, -0.85f, 0.14f, 1.7f, 0.7f, 0.02f);
    });

    public static Shape Bolt => field ??= Hard(Paint.Hex(0x9A6238), b =>
    {
        b.Rod(new(0, 0, -1.7f), new(0, 0, 1.1f), 0.11f, 0.11f, 5);
        b.Fill = White;
        b.Spike(new(0, 0, 1.0f), new(0, 0, 1.9f), 0.28f, Paint.Hex(0xFFFFFF, 0.6f, 0.2f), 4);
        b.Box(0, 0, -1.35f, 0.66f, 0.06f, 0.7f, 0.02f);
        b.Box(0, 0, -1.35f, 0.06f, 0.66f, 0.7f, 0.02f);
    });

    /// <summary>Cannonball: black, with one bright highlight.</summary>
    public static Shape Ball => field ??= Hard(Paint.Hex(0x2A2E3A, 0.9f), 80, b => b.Ball(default, new(0.62f, 0.62f, 0.62f), 10, 7));

    /// <summary>Mortar bomb: a thick drop with fins and an olive body.</summary>
    public static Shape Bomb => field ??= Hard(Paint.Hex(0x5F6C3A, 0.2f), b =>
    {
        Paint p = b.Fill;
        b.Trunk(9, new Ring(0, 0, -1.1f, 0.18f, 0.18f, Gunmetal), new Ring(0, 0, -0.5f, 0.42f, 0.42f, p), new Ring(0, 0, 0.2f, 0.68f, 0.68f, p),
            new Ring(0, 0, 0.7f, 0.5f, 0.5f, Signal), new Ring(0, 0, 1.05f, 0, 0, Signal));
        b.Fill = Gunmetal;
        b.Box(0, 0, -1.1f, 1.1f, 0.1f, 0.55f, 0.02f);
        b.Box(0, 0, -1.1f, 0.1f, 1.1f, 0.55f, 0.02f);
    });

    public static Shape Splinter => field ??= Hard(White, b =>
    {
        b.Crystal(new(0, 0, 0.1f), new(0, 0, 1.1f), 0.26f);
        b.Crystal(new(0, 0, 0.1f), new(0, 0, -1.3f), 0.2f);
    });

    /// <summary>Three crystals that grow from the ground. The tallest has a height of 1.</summary>
    public static Shape IceSpike => field ??= Hard(White, b =>
    {
        b.Crystal(new(0, -0.1f, 0), new(0, 1, 0), 0.17f);
        b.Crystal(new(0.06f, -0.1f, 0), new(0.34f, 0.55f, 0.08f), 0.11f);
        b.Crystal(new(-0.06f, -0.1f, 0), new(-0.28f, 0.42f, -0.14f), 0.1f);
    });

    public static Shape IceBomb => field ??= Hard(White, b =>
    {
        for (int i = 0; i < 9; i++)
        {
            float y = 1 - (i + 0.5f) * 2 / 9, a = i * 2.4f, r = MathF.Sqrt(1 - y * y);
            var d = new Vector3(r * MathF.Cos(a), y, r * MathF.Sin(a));
            b.Crystal(d * 0.1f, d * 1.25f, 0.42f);
        }
    });

    /// <summary>Magma: crust around a glowing core.</summary>
    public static Shape Lump => field ??= Hard(Paint.Hex(0xFF7A18, 0, 0.8f), b =>
    {
        b.Seed(5);
        b.Ball(default, new(0.72f, 0.72f, 0.72f), 8, 6);
        for (int i = 0; i < 6; i++)
        {
            float y = 1 - (i + 0.5f) / 3, a = i * 2.4f, r = MathF.Sqrt(1 - y * y);
            b.Crust(new Vector3(r * MathF.Cos(a), y, r * MathF.Sin(a)) * 0.5f, new(0.40f, 0.36f, 0.40f), a);
        }
    });

    /// <summary>Drop of acid. <see cref="Wobble"/> changes its shape in flight.</summary>
    public static Shape Drop => field ??= Hard(Paint.Hex(0x86E422, 0.9f, 0.45f), 80, b => b.Trunk(9, new Ring(0, 0, -1.3f, 0, 0, b.Fill),
        new Ring(0, 0, -0.5f, 0.34f, 0.34f, b.Fill), new Ring(0, 0, 0.1f, 0.66f, 0.66f, b.Fill),
        new Ring(0, 0, 0.5f, 0.52f, 0.52f, Paint.Hex(0xC8FF70, 0.9f, 0.5f)), new Ring(0, 0, 0.72f, 0, 0, b.Fill)));

    private static void BuildRocket(MeshBuilder b)
    {
        b.Rod(new(0, 0, -1.1f), new(0, 0, 0.5f), 0.40f, 0.40f, 8);
        b.Fill = s_rocketRed;
        b.Trunk(8, new Ring(0, 0, 0.45f, 0.42f, 0.42f, b.Fill), new Ring(0, 0, 0.95f, 0.32f, 0.32f, b.Fill),
            new Ring(0, 0, 1.45f, 0, 0, b.Fill));
        b.Fill = Gunmetal;
        b.Rod(new(0, 0, -1.35f), new(0, 0, -1.05f), 0.26f, 0.34f, 7);
    }
}
