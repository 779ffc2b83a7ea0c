using static TownKit;

/// <summary>Trees and bushes of the town. Less colourful than the buildings.</summary>
public static class TownPlants
{
    private const int Blossom = 3;

    /// <summary>Upper and lower colour of the leaves.</summary>
    private static readonly (uint Top, uint Under)[] s_leaves = [(0x728E58, 0x2C4E48), (0x527860, 0x24464A), (0x9C9660, 0x4E5E4A), (0xDC9C92, 0x80526C)];

    /// <summary>Three green trees and one in blossom.</summary>
    public static IReadOnlyList<Mesh> Trees => field ??= [MakeTree(0, 3), MakeTree(1, 7), MakeTree(2, 9), MakeTree(Blossom, 4)];

    public static IReadOnlyList<Mesh> Bushes => field ??= [MakeBush(0, 2), MakeBush(1, 5), MakeBush(Blossom, 8)];

    /// <summary>Tall, narrow tree.</summary>
    public static Mesh Poplar => field ??= new Shape(TimberDark, 60, b =>
    {
        Paint low = Paint.Hex(0x2C5446, 0.04f), high = Paint.Hex(0x74924E, 0.04f);
        b.Seed(5);
        b.Rod(default, new(0, 0.9f, 0), 0.2f, 0.17f, 5);
        b.Loft([new(0, 0.6f, 0, 0.35f, 0.35f, low), new(0, 1.3f, 0, 0.92f, 0.92f, low), new(0, 2.6f, 0, 0.98f, 0.98f, low.Mix(high, 0.55f)),
            new(0, 4, 0, 0.62f, 0.62f, high), new(0, 5.2f, 0, 0.08f, 0.08f, high.Lighter(1.15f))], 8, Vector3.UnitX, Vector3.UnitZ, 0, 0.08f);
    }).Alone(1.6f, 0.5f);

    /// <summary>Tree with a round crown on a short trunk.</summary>
    private static Mesh MakeTree(int leaves, uint seed) => new Shape(TimberDark, 60, b =>
    {
        var random = new RandomNumbers(seed);
        b.Loft([new(0, 0, 0, 0.36f, 0.36f, TimberDark), new(0.05f, 1.5f, 0, 0.2f, 0.2f, Timber)], 6, Vector3.UnitX, Vector3.UnitZ);
        for (int i = 0; i < 6; i++)
        {
            bool isMiddle = i == 0;
            float angle = i * 2.4f + seed, away = isMiddle ? 0 : random.Range(0.85f, 1.05f), radius = isMiddle ? 1.45f : random.Range(0.85f, 1.15f),
                y = isMiddle ? 3 : random.Range(2.2f, 2.9f);
            b.Seed(seed * 13 + (uint)i);
            b.Fill = Paint.Hex(s_leaves[leaves].Top, 0.04f).Lighter(random.Range(0.9f, 1.12f));
            b.Ball(new(MathF.Cos(angle) * away, y, MathF.Sin(angle) * away),
                new(radius, radius * 0.86f, radius), isMiddle ? 12 : 9, 6, Paint.Hex(s_leaves[leaves].Under, 0.04f), 0.05f);
        }
    }).Alone(1.8f, 0.55f);

    private static Mesh MakeBush(int leaves, uint seed) => new Shape(0xFFFFFF, 60, b =>
    {
        for (int i = 0; i < 4; i++)
        {
            float angle = i * 2.4f + seed, away = i == 0 ? 0 : 0.62f, radius = i == 0 ? 0.72f : 0.45f + 0.08f * i;
            b.Seed(seed + (uint)i);
            b.Fill = Paint.Hex(s_leaves[leaves].Top, 0.04f).Lighter(0.92f + 0.05f * i);
            b.Ball(new(MathF.Cos(angle) * away, radius * 0.62f, MathF.Sin(angle) * away),
                new(radius, radius * 0.8f, radius), 7, 4, Paint.Hex(s_leaves[leaves].Under, 0.04f), 0.09f);
        }
    }).Alone(1.2f, 0.5f);
}
