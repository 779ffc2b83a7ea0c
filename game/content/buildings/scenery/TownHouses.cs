using static ArmourKit;
using static TownKit;

/// <summary>Houses, fields, lanterns and the pier of the town.</summary>
public static class TownHouses
{
    public static IReadOnlyList<Mesh> Houses => field ??= [MakeHouse(Paint.Hex(0xC4785A, 0.15f)), MakeHouse(Paint.Hex(0x7F93B4, 0.2f)),
        MakeHouse(Paint.Hex(0xD8B890, 0.15f))];

    public static IReadOnlyList<Mesh> Fields => field ??= [MakeField(0x9CBF55, 0x4B7A42), MakeField(0xE7B84C, 0x9A7030), MakeField(0xD86E58, 0x5B7444)];

    public static IReadOnlyList<Mesh> Tents => field ??= [.. new uint[] { 0xD98B4E, 0xE0B25E, 0x7F93B4 }.Select(canvas => Hard(Gunmetal, b => b.Tent(Paint.Hex(canvas, 0.05f))).Alone(1))];

    public static Mesh Lantern => field ??= Hard(Gunmetal, b =>
    {
        b.Lathe(6, default, new(0.3f, 0), new(0.24f, 0.24f), new(0, 0.24f));
        b.Fill = Steel;
        b.Rod(new(0, 0.1f, 0), new(0, 2.5f, 0), 0.12f, 0.09f, 5);
        b.Fill = White;
        b.Lathe(6, default, new(0.42f, 2.78f), new(0.3f, 2.98f), new(0, 3.02f));
        b.Fill = Window with { Glow = 1 };
        b.Ball(new(0, 2.62f, 0), new Vector3(0.28f), 6, 4);
    }).Alone(1, 0);

    /// <summary>Pier along z, with a boat.</summary>
    public static Mesh Pier => field ??= Hard(Timber, b =>
    {
        for (int i = 0; i < 9; i++)
        { b.Fill = Timber.Lighter(i % 3 == 1 ? 0.88f : 1.05f); b.Box(0, 0.52f, i * 0.72f, 1.7f, 0.14f, 0.64f, 0.03f); }
        b.Fill = TimberDark;
        foreach (float z in (ReadOnlySpan<float>)[0.2f, 2.8f, 5.6f])
            b.Mirrored(() => b.Rod(new(0.85f, -0.2f, z), new(0.85f, 1.05f, z), 0.13f, 0.12f, 6));
        b.At(Tilt(0, 12, 0, 2, 0, 4.4f), () =>
        {
            b.Loft([new(0, 0.32f, -1.6f, 0.45f, 0.3f, White), new(0, 0.3f, -0.6f, 0.78f, 0.42f, White), new(0, 0.3f, 0.6f, 0.72f, 0.42f, White),
                new(0, 0.42f, 1.8f, 0.06f, 0.1f, Blue)], 8, Vector3.UnitX, Vector3.UnitY);
            b.Fill = Timber;
            b.Box(0, 0.66f, -0.1f, 1, 0.16f, 2, 0.03f);
            b.Fill = Red;
            b.Box(0, 0.78f, -0.5f, 0.9f, 0.1f, 0.3f, 0.02f);
        });
    }).Alone(1.2f, 0.5f);

    /// <summary>Round house. Its door faces -z.</summary>
    private static Mesh MakeHouse(Paint roof) => Hard(StoneDark, b =>
    {
        b.Lathe(10, default, new(2.05f, 0), new(2.05f, 0.16f), new(0, 0.16f));
        b.Fill = Cream;
        b.Lathe(12, default, new(1.72f, 0.1f), new(1.72f, 1.15f), new(0, 1.15f));
        b.Crease(70);
        b.Fill = roof;
        b.Lathe(12, default, new(1.96f, 1.05f), new(1.92f, 1.2f), new(1.55f, 1.75f), new(0.9f, 2.15f), new(0, 2.28f));
        b.Crease(42);
        b.Fill = Cream;
        b.Around(6, () => b.At(Tilt(35.5f, 0, 0, 0, 1.72f, 1.38f), () => b.Box(0, 0, 0, 0.16f, 0.2f, 1.5f, 0.03f)));
        b.Turned(210, () => b.At(Tilt(35.5f, 0, 0, 0, 1.78f, 1.25f), () => // a solar panel
        {
            b.Fill = White;
            b.Box(0, 0, 0, 0.95f, 0.16f, 0.8f, 0.03f);
            b.Fill = Paint.Hex(0x2E4F8C, 0.9f);
            b.Box(0, 0.05f, 0, 0.8f, 0.16f, 0.64f, 0.02f);
        }));
        b.Fill = White;
        b.Lathe(8, default, new(0.42f, 2.1f), new(0.4f, 2.42f), new(0, 2.5f));
        foreach (int yaw in (ReadOnlySpan<int>)[180, 118, 242])
        {
            b.Turned(yaw, () =>
            {
                b.Fill = yaw == 180 ? TimberDark : White;
                b.Box(0, 0.62f, 1.62f, 0.72f, 0.9f, 0.3f, 0.05f);
                b.Fill = Window;
                b.Box(0, 0.62f, 1.68f, 0.46f, 0.62f, 0.3f, 0.03f);
            });
        }
        b.Turned(150, () => b.Chimney(0, 1.5f, -1.1f, 1.1f, 0.22f));
    }).Alone(2.2f);

    /// <summary>Rows of young plants in dark soil.</summary>
    private static Mesh MakeField(uint top, uint under) => Hard(Paint.Hex(0x80523F, 0.02f), b =>
    {
        b.Box(0, 0.1f, 0, 6.4f, 0.2f, 4.4f, 0.08f);
        b.Crease(60);
        for (int row = 0; row < 4; row++)
        {
            for (int i = 0; i < 8; i++)
            {
                b.Seed((uint)(row * 31 + i));
                b.Fill = Paint.Hex(top, 0.04f).Lighter(0.92f + 0.03f * ((i * 5 + row * 3) % 6));
                b.Ball(new(-2.75f + i * 0.78f, 0.34f, -1.6f + row * 1.06f), new(0.4f, 0.3f, 0.32f), 6, 3, Paint.Hex(under, 0.03f), 0.1f);
            }
        }
    }).Alone(1, 0.5f);
}
