using static ArmourKit;

/// <summary>Colours and parts that all buildings of the town share. The border of the terrace shows the detail level: stone, a ring of light, or gold.</summary>
public static class TownKit
{
    /// <summary>Height of the terrace below every building.</summary>
    public const float Floor = 0.42f;

    private const float Radian = MathF.PI / 180;

    public static readonly Paint
        Stone = Paint.Hex(0xC9AE92, 0.08f),
        StoneLight = Paint.Hex(0xE6D2B4, 0.1f),
        StoneDark = Paint.Hex(0x8F7568, 0.05f),
        Cream = Paint.Hex(0xF1E4CC, 0.25f),
        Timber = Paint.Hex(0xB06E3C, 0.12f),
        TimberDark = Paint.Hex(0x7A4A30, 0.08f),
        Gold = Paint.Hex(0xF6B93A, 0.75f),
        GoldDark = Paint.Hex(0xB97A22, 0.6f),
        Brass = Paint.Hex(0xD79A4C, 0.7f),
        Red = Paint.Hex(0xE0452E, 0.35f),
        Violet = Paint.Hex(0xB45CFF, 0, 0.85f),
        Crystals = Paint.Hex(0x2CE0CC, 0.6f, 0.3f),
        Green = Paint.Hex(0x86F06A, 0, 0.8f);

    /// <summary>A lit window.</summary>
    public static readonly Paint Window = Paint.Hex(0xFFC873, 0, 0.62f);

    public static Matrix4x4 Tilt(float pitch, float yaw, float roll, float x, float y, float z) =>
        Matrix4x4.CreateFromYawPitchRoll(yaw * Radian, pitch * Radian, roll * Radian) * Matrix4x4.CreateTranslation(x, y, z);

    /// <summary>Blue, or gold at the highest detail level.</summary>
    public static Paint Trim(int tier) => tier == 3 ? Gold : Blue;

    /// <summary>Terrace below a building, made of the same stone as the town's roads.</summary>
    public static void BuildTerrace(this MeshBuilder b, int tier)
    {
        b.Fill = StoneDark;
        b.Lathe(8, default, new(7.45f, 0), new(7.40f, 0.16f), new(0, 0.16f));
        b.Fill = StoneLight;
        b.Lathe(8, new(0, 0.16f, 0), new(7.32f, 0), new(7.25f, 0.22f), new(6.3f, 0.22f), new(0, 0.12f));
        b.Fill = tier == 0 ? Stone : StoneLight.Lighter(0.97f);
        b.Crease(5);
        b.Paving(new(0, 0.42f, 0), 6.4f, 8, 8, 5, 0.045f);
        b.Crease(42);
        if (tier == 0)
            return;
        b.Fill = tier == 3 ? Gold : CyanSoft;
        b.Hoop(8, new(0, 0.36f, 0), tier == 3 ? 6.98f : 6.86f, 6.52f, 0.08f);
        b.Around(4, () =>
        {
            b.Fill = tier == 3 ? Gold : Steel;
            b.Rod(new(0, 0.35f, 7.0f), new(0, 1.55f, 7.0f), 0.14f, 0.11f, 5);
            b.Fill = Window with { Glow = 0.9f };
            b.Ball(new(0, 1.72f, 7.0f), new(0.27f, 0.29f, 0.27f), 6, 4);
        }, 22.5f);
        b.Around(4, b.Planter, 67.5f);
    }

    /// <summary>Lit doorway with a step. It faces +z.</summary>
    public static void Door(this MeshBuilder b, float x, float y, float z, float width = 1.5f, float height = 1.7f, Paint? frame = null)
    {
        b.Fill = frame ?? Blue;
        b.Box(x, y + height / 2 + 0.1f, z, width + 0.5f, height + 0.25f, 0.5f, 0.1f);
        b.Fill = Window;
        b.Box(x, y + height / 2, z + 0.1f, width, height, 0.42f, 0.05f);
        b.Fill = Gunmetal;
        b.Box(x, y + height / 2, z + 0.12f, 0.1f, height, 0.42f, 0.02f);
        b.Fill = StoneLight;
        b.Box(x, y + 0.06f, z + 0.7f, width + 0.6f, 0.14f, 0.9f, 0.04f);
    }

    /// <summary>A row of lit windows in a dark band. They face +z.</summary>
    public static void Windows(this MeshBuilder b, float x, float y, float z, float width, int panes, float height = 0.55f)
    {
        b.Fill = Dark;
        b.Box(x, y, z, width, height + 0.16f, 0.16f, 0.04f);
        b.Fill = Window;
        float one = width / panes;
        for (int i = 0; i < panes; i++)
            b.Box(x + (i - (panes - 1) / 2f) * one, y, z + 0.05f, one * 0.74f, height, 0.16f, 0.03f);
    }

    /// <summary>Tent with its entrance at +z.</summary>
    public static void Tent(this MeshBuilder b, Paint canvas)
    {
        b.Fill = canvas;
        b.Box(new(0, 0.75f, 0), new(2.4f, 1.5f, 2.8f), 0.05f, new(0.06f, 1));
        b.Fill = Dark;
        b.Box(new(0, 0.45f, 1.38f), new(0.9f, 0.9f, 0.1f), 0.02f, new(0.1f, 1));
    }

    public static void Vent(this MeshBuilder b, float x, float y, float z)
    {
        b.Fill = Steel;
        b.Box(x, y + 0.2f, z, 1, 0.4f, 1, 0.1f);
        b.Fill = Dark;
        b.Box(x, y + 0.4f, z, 0.66f, 0.08f, 0.66f, 0.02f);
    }

    public static void Chimney(this MeshBuilder b, float x, float y, float z, float height, float radius = 0.42f)
    {
        b.Fill = Steel;
        b.Lathe(8, new(x, y, z), new(radius * 1.1f, 0), new(radius, height), new(radius * 0.7f, height), new(radius * 0.66f, height - 0.3f), new(0, height - 0.3f));
        b.Fill = Signal;
        b.Lathe(8, new(x, y, z), new(radius * 1.16f, height * 0.68f), new(radius * 1.14f, height * 0.82f), new(0, height * 0.82f));
    }

    public static void Mast(this MeshBuilder b, float x, float y, float z, float height, bool hasDish = false)
    {
        b.Fill = Steel;
        b.Rod(new(x, y, z), new(x, y + height, z), 0.17f, 0.09f, 6);
        b.Fill = White;
        b.Box(x, y + height * 0.62f, z, 0.9f, 0.12f, 0.12f, 0.03f);
        b.Box(x, y + height * 0.76f, z, 0.6f, 0.12f, 0.12f, 0.03f);
        b.Fill = Amber;
        b.Ball(new(x, y + height, z), new Vector3(0.2f), 6, 4);
        if (hasDish)
            b.At(Tilt(52, 25, 0, x + 0.1f, y + height * 0.45f, z + 0.35f), () => b.Dish(0.95f));
    }

    /// <summary>Dish antenna that opens upwards.</summary>
    public static void Dish(this MeshBuilder b, float radius, Paint? rim = null)
    {
        Paint edge = rim ?? White;
        b.At(Matrix4x4.CreateScale(radius), () =>
        {
            b.Tower(14, new(0, -0.1f, 0, 0.12f, 0.12f, Blue), new(0, 0.06f, 0, 0.62f, 0.62f, Blue), new(0, 0.30f, 0, 1, 1, edge),
                new(0, 0.31f, 0, 0.91f, 0.91f, edge), new(0, 0.19f, 0, 0.68f, 0.68f, Panel), new(0, 0.08f, 0, 0.40f, 0.40f, White), new(0, 0.03f, 0, 0, 0, Steel));
            b.Fill = Steel;
            b.Rod(new(0, 0, 0), new(0, 0.66f, 0), 0.035f, 0.028f, 5);
            b.Around(3, () => b.Rod(new(0, 0.28f, 0.88f), new(0, 0.64f, 0), 0.022f, 0.022f, 4));
            b.Fill = Amber;
            b.Ball(new(0, 0.68f, 0), new Vector3(0.085f), 6, 4);
        });
    }

    /// <summary>Mine cart on rails along z.</summary>
    public static void Cart(this MeshBuilder b, float x, float y, float z, Paint load)
    {
        b.Fill = Gunmetal;
        b.Box(new(x, y + 0.62f, z), new(0.95f, 0.6f, 1.4f), 0.08f, new(1.25f, 1.15f));
        b.Fill = Dark;
        foreach (int side in (ReadOnlySpan<int>)[-1, 1])
            foreach (int end in (ReadOnlySpan<int>)[-1, 1])
                b.Rod(new(x + side * 0.4f, y + 0.22f, z + end * 0.42f), new(x + side * 0.56f, y + 0.22f, z + end * 0.42f), 0.22f, 0.22f, 8);
        b.Heap(x, y + 0.86f, z, 0.52f, 0.4f, load, (uint)(x * 7 + z * 13 + 50));
    }

    /// <summary>Pile of lumps.</summary>
    public static void Heap(this MeshBuilder b, float x, float y, float z, float radius, float height, Paint ore, uint seed = 3)
    {
        b.Seed(seed);
        b.Crease(16);
        b.Fill = ore;
        b.Ball(new(x, y, z), new(radius, height, radius), 8, 5, ore.Lighter(0.72f), 0.16f);
        b.Fill = ore.Lighter(1.12f);
        for (int i = 0; i < 6; i++)
        {
            float angle = i * 2.4f + seed, away = radius * (0.25f + 0.25f * (i % 3)), size = radius * (0.26f + 0.10f * (i % 2));
            b.Ball(new(x + MathF.Cos(angle) * away, y + height * (1 - away / radius * 0.75f), z + MathF.Sin(angle) * away),
                new(size, size * 0.8f, size), 5, 3, ore.Lighter(0.8f), 0.15f);
        }
        b.Crease(42);
    }

    public static void Crates(this MeshBuilder b, float x, float y, float z, int count)
    {
        (float X, float Y, float Z, float Yaw)[] places = [(0, 0, 0, 8), (1.15f, 0, 0.1f, -6), (0.5f, 0.8f, 0, 20)];
        for (int i = 0; i < count; i++)
        {
            b.At(Tilt(0, places[i].Yaw, 0, x + places[i].X, y + places[i].Y, z + places[i].Z), () =>
            {
                b.Fill = Cream;
                b.Box(0, 0.4f, 0, 1.0f, 0.8f, 0.9f, 0.08f);
                b.Fill = Red;
                b.Box(0, 0.4f, 0, 0.26f, 0.84f, 0.94f, 0.03f);
            });
        }
    }

    /// <summary>Rails along z.</summary>
    public static void Rails(this MeshBuilder b, float x, float y, float start, float end)
    {
        b.Fill = TimberDark;
        for (float z = start + 0.3f; z < end; z += 0.62f)
            b.Box(x, y + 0.04f, z, 1.5f, 0.08f, 0.24f, 0.02f);
        b.Fill = Steel;
        foreach (int side in (ReadOnlySpan<int>)[-1, 1])
            b.Box(x + side * 0.48f, y + 0.13f, (start + end) / 2, 0.12f, 0.12f, end - start, 0.02f);
    }

    /// <summary>Two bushes in a stone trough at the border of the terrace.</summary>
    private static void Planter(this MeshBuilder b)
    {
        b.Fill = Stone;
        b.Box(0, 0.56f, 6.35f, 1.3f, 0.4f, 0.7f, 0.06f);
        b.Crease(70);
        for (int i = 0; i < 2; i++)
        {
            b.Fill = Paint.Hex(i == 0 ? 0x8DB857u : 0x6C9F58, 0.05f);
            b.Ball(new((i - 0.5f) * 0.6f, 0.92f + 0.05f * i, 6.35f), new(0.40f, 0.36f, 0.34f), 6, 4, Paint.Hex(0x3F6B4C, 0.05f), 0.08f);
        }
        b.Crease(42);
    }
}
