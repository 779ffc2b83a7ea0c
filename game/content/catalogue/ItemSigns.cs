using static Engine.UI.Shapes;

/// <summary>Icons for items without a model.</summary>
public static class ItemSigns
{
    private static readonly Color
        s_red = Color.Rgb(0xFF6A3D), s_yellow = Color.Rgb(0xFFC93F), s_green = Color.Rgb(0x4FD97A), s_blue = Color.Rgb(0x5AB2FF), s_violet = Color.Rgb(0x9B78FF),
        s_steel = Color.Rgb(0xA9BDD8);

    public static readonly Icon Overcharge = Sign("Overcharge", s_red,
        p => Join(Ring(p, 50, 50, 37, 6, 0.62f, 1.38f), Ring(p, 50, 50, 37, 6, 0, 0.38f)),
        p => Polygon(p, 1, 58, 12, 28, 55, 47, 55, 40, 90, 73, 42, 53, 42));

    public static readonly Icon Rampage = Sign("Rampage", s_yellow,
        p => Join(Bullet(p, 22, 58), Bullet(p, 50, 49), Bullet(p, 78, 58)),
        p => Join(Box(p, 22, 86, 10, 3, 2), Box(p, 50, 86, 10, 3, 2), Box(p, 78, 86, 10, 3, 2)));

    public static readonly Icon Repair = Sign("Repair", s_green,
        p => Join(Cut(Circle(Turn(p, 45), 50, 18, 20), Box(Turn(p, 45), 50, 4, 9, 18, 2)), Line(Turn(p, 45), 50, 40, 50, 92, 10)),
        p => Plus(p, 74, 74, 17));

    public static readonly Icon SolidWalls = Sign("Solid Walls", s_steel,
        p => Join(
            Box(p, 31, 24, 17, 10, 2), Box(p, 69, 24, 17, 10, 2),
            Box(p, 20, 50, 8, 10, 2), Box(p, 50, 50, 17, 10, 2), Box(p, 80, 50, 8, 10, 2),
            Box(p, 31, 76, 17, 10, 2), Box(p, 69, 76, 17, 10, 2)));

    public static readonly Icon Gunsmith = Sign("Gunsmith", s_red,
        p => Join(Ring(p, 50, 50, 30, 6), Line(p, 50, 8, 50, 28, 6), Line(p, 50, 72, 50, 92, 6), Line(p, 8, 50, 28, 50, 6), Line(p, 72, 50, 92, 50, 6)),
        p => Circle(p, 50, 50, 9));

    public static readonly Icon ThickPlates = Sign("Thick Plates", s_blue,
        p => Common(Polygon(p, 2, 50, 8, 84, 20, 84, 52, 72, 76, 50, 92, 28, 76, 16, 52, 16, 20), Circle(p, 50, 38, 56)),
        p => Join(Line(p, 34, 50, 50, 34, 5), Line(p, 50, 34, 66, 50, 5), Line(p, 34, 68, 50, 52, 5), Line(p, 50, 52, 66, 68, 5)));

    public static readonly Icon Bounty = Sign("Bounty", s_yellow,
        p => Circle(p, 50, 50, 40),
        p => Join(Cut(Join(Circle(p, 50, 44, 19), Box(p, 50, 62, 11, 10, 3)), Join(Circle(p, 42, 45, 6), Circle(p, 58, 45, 6)))));

    public static readonly Icon Warheads = Sign("Warheads", s_red,
        p => Join(Common(Box(Turn(p, 45), 50, 46, 14, 44, 14), Box(Turn(p, 45), 50, 40, 20, 42)), Polygon(Turn(p, 45), 1, 36, 60, 22, 84, 36, 80), Polygon(Turn(p, 45), 1, 64, 60, 78, 84, 64, 80)),
        p => Join(Box(Turn(p, 45), 50, 34, 14, 4), Circle(Turn(p, 45), 50, 54, 6)));

    public static readonly Icon QuickHands = Sign("Quick Hands", s_blue,
        p => Join(Ring(p, 50, 50, 34, 7, 0.12f, 1), Polygon(p, 2, 50, 2, 50, 30, 74, 16)),
        p => Join(Line(p, 50, 50, 50, 32, 5), Line(p, 50, 50, 63, 58, 5)));

    public static readonly Icon DeepReserves = Sign("Deep Reserves", s_violet,
        p => Join(Circle(p, 50, 62, 29), Polygon(p, 1, 50, 6, 75, 47, 50, 62, 25, 47)),
        p => Plus(p, 50, 62, 17));

    public static readonly Icon LongShift = Sign("Long Shift", s_green,
        p => Join(Polygon(p, 3, 22, 12, 78, 12, 54, 50, 78, 88, 22, 88, 46, 50), Box(p, 50, 10, 34, 5, 3), Box(p, 50, 90, 34, 5, 3)),
        p => Polygon(p, 2, 50, 62, 66, 80, 34, 80));

    /// <param name="name">Name of the item.</param>
    /// <param name="color">Colour of the shape, which also gets a dark outline and a gradient.</param>
    /// <param name="shape">Main shape, recognisable at small sizes.</param>
    /// <param name="detail">White details on the shape.</param>
    private static Icon Sign(string name, Color color, Func<Vector2, float> shape, Func<Vector2, float>? detail = null) => new(name, s =>
    {
        Color dark = Color.Mix(color, Color.Rgb(0x0A1024), 0.82f);
        s.Fill(p => Join(shape(p), detail?.Invoke(p) ?? float.MaxValue) - 5, dark);
        s.Fill(shape, Color.Mix(color, Color.White, 0.45f), Color.Mix(color, Color.Black, 0.1f));
        if (detail is null)
            return;
        s.Fill(p => detail(p) - 4, dark);
        s.Fill(detail, Color.White);
    });

    private static float Bullet(Vector2 point, float x, float y) =>
        Join(Circle(point, x, y - 18, 10), Polygon(point, 1, x, y - 40, x + 9, y - 20, x - 9, y - 20), Box(point, x, (y + 60) / 2, 10, (80 - y) / 2 + 8, 2));

    private static float Plus(Vector2 point, float x, float y, float half) => Join(Box(point, x, y, half, half / 3, 2), Box(point, x, y, half / 3, half, 2));
}
