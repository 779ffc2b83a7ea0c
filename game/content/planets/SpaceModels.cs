using static ArmourKit;
using static TownKit;

/// <summary>Objects that float between the planets.</summary>
public static class SpaceModels
{
    private static readonly Paint s_cells = Paint.Hex(0x2B55B0, 0.9f), s_stone = Paint.Hex(0xD8C4B8, 0.05f);

    public static Mesh Satellite => field ??= Hard(White, b =>
    {
        b.Rod(new(0, 0, -1.1f), new(0, 0, 1.1f), 0.62f, 0.62f, 8);
        b.Fill = Blue;
        b.Rod(new(0, 0, -0.3f), new(0, 0, 0.3f), 0.67f, 0.67f, 8);
        b.Fill = Gold;
        b.Rod(new(0, 0, -1.5f), new(0, 0, -1.1f), 0.3f, 0.5f, 8);
        b.At(Tilt(70, 0, 0, 0, 0.2f, 1.3f), () => b.Dish(0.95f));
        b.Mirrored(() =>
        {
            b.Fill = Steel;
            b.Box(1, 0, 0, 1, 0.12f, 0.12f, 0.02f);
            for (int i = 0; i < 3; i++)
            {
                b.Fill = Panel;
                b.Box(2.1f + (i * 1.25f), 0, 0, 1.16f, 0.08f, 1.7f, 0.02f);
                b.Fill = s_cells;
                b.Box(2.1f + (i * 1.25f), 0.05f, 0, 1, 0.08f, 1.5f, 0.01f);
            }
        });
    }).Alone(1.5f, 0.5f);

    public static IReadOnlyList<Mesh> Rocks => field ??= [.. Enumerable.Range(1, 3).Select(number => new Shape(s_stone, 14, b =>
    {
        b.Seed((uint)number * 17);
        b.Ball(default, new(1.5f, 1.1f + (0.15f * number), 1.2f), 8, 6, null, 0.2f);
    }).Alone())];
}
