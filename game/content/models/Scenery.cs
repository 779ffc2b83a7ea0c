/// <summary>Models of rocks, plants and remains. Less colourful than every unit, so that scenery is never mistaken for one.</summary>
public static class Scenery
{
    private static readonly Stone
        s_violet = new(Paint.Hex(0x6C6480, 0.08f), Paint.Hex(0x93889E, 0.08f), Paint.Hex(0x423D57, 0.05f)),
        s_basalt = new(Paint.Hex(0x584A4C, 0.06f), Paint.Hex(0x7E6C66, 0.06f), Paint.Hex(0x322A34, 0.04f)),
        s_snowy = new(Paint.Hex(0x5E7088, 0.1f), Paint.Hex(0xE4EEF6, 0.15f), Paint.Hex(0x38465E, 0.06f)),
        s_lunar = new(Paint.Hex(0x726F88, 0.05f), Paint.Hex(0x9C96AA, 0.05f), Paint.Hex(0x4A4860, 0.04f));

    public static IReadOnlyList<Mesh> Rocks => field ??= MakeRocks(s_violet);

    public static IReadOnlyList<Mesh> BasaltRocks => field ??= MakeRocks(s_basalt);

    public static IReadOnlyList<Mesh> SnowyRocks => field ??= MakeRocks(s_snowy);

    public static IReadOnlyList<Mesh> Spires => field ??= [MakeSpire(4, s_violet), MakeSpire(8, s_violet)];

    public static IReadOnlyList<Mesh> BasaltSpires => field ??= [MakeSpire(14, s_basalt), MakeSpire(21, s_basalt)];

    public static IReadOnlyList<Mesh> MoonRocks => field ??= MakeRocks(s_lunar);

    public static IReadOnlyList<Mesh> MoonSpires => field ??= [MakeSpire(4, s_lunar), MakeSpire(8, s_lunar)];

    public static IReadOnlyList<Mesh> Plants => field ??= [MakeAgave(1, 0x1F3F4C, 0x2F6F74, 0x9A5A86), MakeAgave(5, 0x1F3F4C, 0x2F6F74, 0x9A5A86), MakePods(2), MakePods(6)];

    /// <summary>Dry, thorny plants.</summary>
    public static IReadOnlyList<Mesh> Thorns => field ??= [MakeAgave(11, 0x2E2A2A, 0x5A5440, 0x8A7C58), MakeAgave(17, 0x2E2A2A, 0x4E4E3C, 0x7C7450)];

    /// <summary>Splinters of ice in the snow.</summary>
    public static IReadOnlyList<Mesh> IceShards => field ??= [MakeIceCrystals(5), MakeIceCrystals(12)];

    public static Mesh Crystals => field ??= MakeCrystals(3, Paint.Hex(0x4A3A86, 0.7f, 0.05f), Paint.Hex(0xA98CF0, 0.8f, 0.28f));

    public static Mesh Ribs => field ??= MakeRibs();

    public static Mesh Skull => field ??= MakeSkull().Alone(2.5f, 0.6f);

    public static Mesh Wreck => field ??= MakeWreck();

    /// <summary>Ice around the feet of a frozen enemy.</summary>
    public static Mesh Ice => field ??= MakeIce();

    private static Mesh[] MakeRocks(Stone stone) => [MakeRock(1, stone), MakeRock(2, stone, 0.8f, 4), MakeRock(3, stone, 1.35f), MakeRock(9, stone, 0.6f, 2)];

    private static Mesh MakeIceCrystals(uint seed) => MakeCrystals(seed, Paint.Hex(0x4E9CC4, 0.8f, 0.04f), Paint.Hex(0xD4F2FF, 0.9f, 0.12f));

    /// <summary>Faceted boulders with dust on top.</summary>
    private static Mesh MakeRock(uint seed, Stone stone, float height = 1, int lumps = 3)
    {
        return new Shape(stone.Middle, 18, b =>
        {
            var random = new RandomNumbers(seed);
            for (int i = 0; i < lumps; i++)
            {
                b.Seed(seed * 7 + (uint)i);
                float s = i == 0 ? 1.6f : 0.6f + 0.5f * random.Value, a = random.Value * MathF.Tau, d = i == 0 ? 0 : 1.4f;
                b.Ball(new(MathF.Cos(a) * d, s * 0.35f * height, MathF.Sin(a) * d),
                    new(s, s * 0.85f * height, s * (0.75f + 0.3f * random.Value)), 7, 4, stone.Dark, 0.22f);
            }
            b.Repaint((p, n, old) => n.Y > 0.62f
                ? stone.Light.Lighter(0.95f + 0.12f * MathF.Sin(p.X * 9 + p.Z * 7))
                : old.Lighter(0.92f + 0.16f * MathF.Abs(n.X)));
        }).Alone();
    }

    /// <summary>Leaning needles of rock, for the corners of the picture.</summary>
    private static Mesh MakeSpire(uint seed, Stone stone)
    {
        return new Shape(stone.Middle, 18, b =>
        {
            var random = new RandomNumbers(seed);
            for (int i = 0; i < 4; i++)
            {
                float a = i * 1.7f + random.Value, d = i == 0 ? 0 : 1.3f + random.Value,
                    h = i == 0 ? 6.5f : 2 + 2.5f * random.Value, r = i == 0 ? 1.35f : 0.75f;
                float x = MathF.Cos(a) * d, z = MathF.Sin(a) * d;
                b.Seed(seed + (uint)i * 31);
                b.Loft([new(x, -0.2f, z, r * 1.3f, r * 1.2f, stone.Dark), new(x * 1.05f, h * 0.35f, z, r, r * 0.9f, stone.Middle),
                    new(x * 1.15f + 0.2f, h * 0.75f, z, r * 0.62f, r * 0.55f, stone.Middle),
                    new(x * 1.25f + 0.5f, h, z, r * 0.16f, r * 0.14f, stone.Light)], 6, Vector3.UnitX, Vector3.UnitZ, 0.3f * i, 0.16f);
            }
            b.Repaint((p, n, old) => n.Y > 0.5f ? stone.Light : old);
        }).Alone(3);
    }

    /// <summary>Rosette of stiff leaves in dull teal.</summary>
    private static Mesh MakeAgave(uint seed, uint rootColor, uint leafColor, uint tipColor)
    {
        Paint root = Paint.Hex(rootColor, 0.2f), leaf = Paint.Hex(leafColor, 0.3f), tip = Paint.Hex(tipColor, 0.3f);
        return new Shape(0xFFFFFF, 30, b =>
        {
            var random = new RandomNumbers(seed);
            for (int i = 0; i < 11; i++)
            {
                b.Turned(i * 137.5f, () =>
                {
                    float l = 1.5f + 0.7f * random.Value - i * 0.06f, up = 0.35f + i * 0.16f;
                    b.Fill = i % 3 == 0 ? root.Mix(leaf, 0.5f) : leaf;
                    b.Blade(new(0, 0.05f, 0.1f), new(0, up * 0.95f, l * 0.55f), new(0, up + 0.15f, l * 1.15f), 0.30f, 0.07f, tip);
                });
            }
        }).Alone(1.5f, 0.6f);
    }

    /// <summary>Plant with pods on stalks.</summary>
    private static Mesh MakePods(uint seed)
    {
        return new Shape(0xFFFFFF, 75, b =>
        {
            var random = new RandomNumbers(seed);
            for (int i = 0; i < 6; i++)
            {
                float a = i * 1.9f + random.Value, d = 0.25f + 0.75f * random.Value, h = 0.6f + 1.3f * random.Value, r = 0.22f + 0.18f * random.Value;
                var top = new Vector3(MathF.Cos(a) * d * 1.3f, h, MathF.Sin(a) * d * 1.3f);
                b.Fill = Paint.Hex(0x2A4A55);
                b.Rod(new(MathF.Cos(a) * d * 0.5f, 0, MathF.Sin(a) * d * 0.5f), top, 0.08f, 0.06f, 4);
                b.Fill = Paint.Hex(0x5E8C93, 0.4f);
                b.Ball(top, new(r, r * 1.2f, r), 6, 4, Paint.Hex(0x3A5668, 0.4f));
            }
        }).Alone(1, 0.5f);
    }

    /// <summary>Crystals with a faint inner light.</summary>
    private static Mesh MakeCrystals(uint seed, Paint low, Paint high)
    {
        return new Shape(0xFFFFFF, 12, b =>
        {
            var random = new RandomNumbers(seed);
            for (int i = 0; i < 6; i++)
            {
                float a = i * 2.4f, tilt = i == 0 ? 0.1f : 0.5f + 0.2f * random.Value,
                    h = i == 0 ? 3.0f : 1.1f + 1.1f * random.Value, r = i == 0 ? 0.55f : 0.34f;
                var d = new Vector3(MathF.Cos(a) * tilt, 1, MathF.Sin(a) * tilt);
                b.Loft([new(d * -0.1f, r, r, low), new(d * h * 0.75f, r * 0.92f, r * 0.92f, high),
                    new(d * h, 0, 0, high.Lighter(1.2f))], 5, Vector3.UnitX, Vector3.UnitZ, i * 0.3f);
            }
        }).Alone(1.5f, 0.5f);
    }

    /// <summary>Ribs of a very large creature.</summary>
    private static Mesh MakeRibs()
    {
        Paint bone = Paint.Hex(0xB9AAA6, 0.15f), old = Paint.Hex(0x7E6F7C, 0.1f);
        return new Shape(0xFFFFFF, 60, b =>
        {
            for (int i = 0; i < 7; i++)
            {
                float z = i * 1.7f, s = 1 - MathF.Abs(i - 2.6f) * 0.12f, broken = i is 2 or 5 ? 0.55f : 1;
                b.Mirrored(() =>
                {
                    var rings = new Ring[6];
                    for (int k = 0; k < 6; k++)
                    {
                        float a = k / 5f * 2.3f * broken;
                        rings[k] = new Ring(new Vector3(MathF.Sin(a) * 3.1f * s, 3.6f * s * MathF.Cos(a) + 0.9f, z - k * 0.12f),
                            0.48f * (1 - k * 0.13f), 0.42f * (1 - k * 0.13f), bone.Mix(old, k / 5f));
                    }
                    b.Loft(rings, 5, Vector3.UnitZ, Vector3.Normalize(new(0.5f, 0.5f, 0)));
                });
                b.Fill = bone;
                b.Ball(new(0, 4.45f * s, z), new(0.55f, 0.5f, 0.6f), 6, 4, old);
                b.Spike(new(0, 4.8f * s, z), new(0, 5.9f * s, z + 0.5f), 0.2f, old);
            }
            for (int i = 0; i < 9; i++)
            {
                bool neck = i >= 6;
                int k = neck ? i - 6 : i;
                float z = neck ? 11.9f + k * 1.25f : -1.5f - k * 1.35f, y = neck ? 2.9f - k * 0.65f : 3.1f - k * 0.62f,
                    r = neck ? 0.5f : 0.52f - k * 0.05f;
                b.Fill = bone;
                b.Ball(new(0.1f * k, y, z), new(r, r * 0.9f, r * 1.15f), 6, 4, old);
                b.Spike(new(0.1f * k, y + r * 0.5f, z), new(0.1f * k, y + r * 2.4f, z + 0.25f), r * 0.42f, old);
            }
        }).Alone(2.5f, 0.5f);
    }

    /// <summary>Returns a new shape for each call, because a shape belongs to one model.</summary>
    public static Shape MakeSkull()
    {
        Paint bone = Paint.Hex(0xC2B3AC, 0.15f), old = Paint.Hex(0x86767F, 0.1f), hole = Paint.Hex(0x2B2236, 0);
        return new Shape(0xFFFFFF, 60, b =>
        {
            b.Trunk(9, new(0, 1.1f, -1.7f, 0.9f, 0.75f, old), new(0, 1.5f, -0.8f, 1.6f, 1.35f, bone), new(0, 1.5f, 0.5f, 1.55f, 1.25f, bone),
                new(0, 1.0f, 1.9f, 1.05f, 0.75f, bone), new(0, 0.7f, 3.2f, 0.75f, 0.5f, old));
            b.Fill = hole;
            b.Mirrored(() => b.Ball(new(1.05f, 1.95f, 0.65f), new(0.55f, 0.5f, 0.6f), 7, 4));
            b.Fill = bone;
            b.Mirrored(() => b.Loft([new(1.1f, 2.0f, -0.7f, 0.55f, 0.55f, old), new(2.4f, 2.7f, -1.3f, 0.46f, 0.46f, bone),
                new(3.5f, 2.6f, -2.6f, 0.32f, 0.32f, bone), new(4.0f, 1.9f, -4.0f, 0.02f, 0.02f, bone)], 6, Vector3.UnitZ, Vector3.UnitY));
            for (int i = 0; i < 4; i++)
                b.Mirrored(() => b.Spike(new(0.72f - i * 0.05f, 0.6f, 1.6f + i * 0.45f), new(0.85f, -0.1f, 1.7f + i * 0.45f), 0.15f));
        });
    }

    /// <summary>Crashed drop ship, broken in two, with one wing lost.</summary>
    private static Mesh MakeWreck()
    {
        Paint hull = Paint.Hex(0x6C7688, 0.12f), blue = Paint.Hex(0x34507C, 0.12f), inside = Paint.Hex(0x242231, 0.02f),
            soot = Paint.Hex(0x2B2430, 0.02f), dust = Paint.Hex(0x83737F, 0.03f);
        Matrix4x4 Tilt(float pitch, float yaw, float roll, float x, float y,
            float z) => Matrix4x4.CreateFromYawPitchRoll(yaw, pitch, roll) * Matrix4x4.CreateTranslation(x, y, z);
        return new Shape(0xFFFFFF, 38, b =>
        {
            b.EdgeLight = 1.15f;
            // front half, nose in the ground
            b.At(Tilt(0.16f, 0, 0.10f, 0, 0.6f, 0), () =>
            {
                b.Fill = hull;
                b.Trunk(8, new(0, 0.6f, 0.4f, 1.75f, 1.5f, soot), new(0, 0.7f, 1.0f, 1.85f, 1.65f, hull), new(0, 0.7f, 3.6f, 1.85f, 1.6f, hull),
                    new(0, 0.45f, 5.4f, 1.45f, 1.15f, hull), new(0, 0.1f, 6.9f, 0.7f, 0.5f, soot));
                b.Fill = blue;
                b.Box(0, 2.22f, 2.6f, 1.5f, 0.25f, 2.0f, 0.1f);
                b.Fill = inside;
                b.Box(new(0, 1.75f, 4.75f), new(1.7f, 0.7f, 1.5f), 0.2f, new(0.7f, 0.6f));
                b.Trunk(8, new(0, 0.6f, 0.30f, 1.45f, 1.2f, inside), new(0, 0.6f, 0.6f, 1.45f, 1.2f, inside));
                b.Fill = hull;
                b.At(Tilt(0, -0.35f, 0.12f, 3.5f, 0.8f, 1.6f), () =>
                {
                    b.Box(new(0, 0, 0), new(4.0f, 0.45f, 2.4f), 0.15f, new(1, 1));
                    b.Fill = blue;
                    b.Box(1.4f, 0.05f, 0, 0.7f, 0.5f, 2.44f, 0.08f);
                });
                b.Fill = soot;
                b.Box(-1.9f, 0.9f, 1.7f, 0.7f, 0.6f, 2.0f, 0.15f);
            });
            // rear half, twisted away
            b.At(Tilt(-0.22f, 0.30f, -0.35f, 0.8f, 0.7f, -3.6f), () =>
            {
                b.Fill = hull;
                b.Trunk(8, new(0, 0.7f, -3.4f, 1.35f, 1.25f, soot), new(0, 0.7f, -2.6f, 1.75f, 1.6f, hull), new(0, 0.7f, 0.2f, 1.85f, 1.65f, hull),
                    new(0, 0.7f, 0.9f, 1.6f, 1.4f, soot));
                b.Fill = inside;
                b.Trunk(8, new(0, 0.7f, 0.85f, 1.35f, 1.15f, inside), new(0, 0.7f, 1.0f, 1.35f, 1.15f, inside));
                foreach (int s in (ReadOnlySpan<int>)[-1, 1])
                {
                    b.Fill = hull;
                    // engines
                    b.Box(new(s * 2.2f, 1.3f, -2.3f), new(1.2f, 1.2f, 2.8f), 0.25f);
                    b.Fill = inside;
                    b.Rod(new(s * 2.2f, 1.3f, -3.6f), new(s * 2.2f, 1.3f, -4.1f), 0.45f, 0.62f, 8);
                    b.Fill = blue;
                    b.Box(new(s * 1.2f, 3.1f, -2.5f), new(0.25f, 2.3f, 1.6f), 0.08f, new(1, 0.55f), new(s * 0.5f, -0.6f));
                }
                b.Fill = soot;
                for (int i = 0; i < 3; i++)
                    b.Around(7, () => b.Box(0, 1.55f, 0.7f + i * 0.01f, 0.28f, 0.2f, 1.6f, 0.04f), i * 17);
            });
            b.Fill = hull;
            // the lost wing
            b.At(Tilt(0.1f, 0.9f, 0.2f, -5.2f, 0.15f, -1.0f), () =>
            {
                b.Box(new(0, 0, 0), new(4.2f, 0.4f, 2.2f), 0.15f);
                b.Fill = blue;
                b.Box(-1.2f, 0.04f, 0, 0.7f, 0.44f, 2.24f, 0.08f);
            });
            b.Fill = soot;
            for (int i = 0; i < 7; i++)
                b.At(Tilt(i, i * 2.1f, i * 0.7f, MathF.Sin(i * 2.4f) * 4.5f, 0.2f, MathF.Cos(i * 1.9f) * 5.5f),
                    () => b.Box(0, 0, 0, 0.8f, 0.25f, 0.6f, 0.05f));
            b.Repaint((p, n, old) =>
            {
                float burnt = MathF.Sin(p.Z * 1.3f + 0.6f) * MathF.Sin(p.X * 1.5f + p.Z * 0.6f) * 1.6f;
                return old.Mix(soot, 0.7f * Math.Clamp(burnt, 0, 1)).Mix(dust, n.Y > 0.75f ? 0.30f : p.Y < 0.5f ? 0.5f : 0);
            });
        }).Alone(3, 0.85f);
    }

    /// <summary>Crooked ice around the feet of a frozen enemy.</summary>
    private static Mesh MakeIce()
    {
        Paint low = Paint.Hex(0x9ADCF5, 0.9f, 0.06f), high = Paint.Hex(0xE8FBFF, 1, 0.18f);
        return new Shape(0xFFFFFF, 10, b =>
        {
            for (int i = 0; i < 9; i++)
            {
                float a = i * 0.698f + (i % 2) * 0.2f, d = 0.85f + (i % 3) * 0.14f, h = 0.9f + (i * 7 % 5) * 0.32f;
                var from = new Vector3(MathF.Cos(a) * d, -0.1f, MathF.Sin(a) * d);
                var to = new Vector3(MathF.Cos(a) * (d + 0.45f), h, MathF.Sin(a) * (d + 0.45f));
                b.Loft([new(from, 0.34f, 0.30f, low), new(Vector3.Lerp(from, to, 0.6f), 0.24f, 0.2f, high), new(to, 0, 0, high)], 4, Vector3.UnitX,
                    Vector3.UnitZ, i);
            }
        }).Alone(1, 0);
    }

    /// <summary>Colours of a rock: sides, top and cracks.</summary>
    private readonly record struct Stone(Paint Middle, Paint Light, Paint Dark);
}
