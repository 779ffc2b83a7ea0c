namespace Engine.Render;

/// <summary>Draws lightning between two points by repeated subdivision with random offsets.</summary>
/// <param name="color">Colour of the edges and the glow.</param>
public sealed class Lightning(Color color)
{
    private const int Points = 17;

    private readonly Brush _core = new() { Bright = Color.Rgb(0xF4FDFF), Dark = color, Intensity = 4.5f };
    private readonly Brush _halo = new() { Bright = color.Fade(0.26f) };
    private readonly Brush _branch = new() { Shape = SpriteShape.Spark, Bright = Color.Rgb(0xE0F0FF), Dark = color, Intensity = 2.5f };
    private readonly RandomNumbers _random = new(0);

    /// <param name="list">List to draw into.</param>
    /// <param name="from">Start of the lightning.</param>
    /// <param name="to">End of the lightning.</param>
    /// <param name="width">Width of the core.</param>
    /// <param name="form">Seed of the shape. Change it about 20 times per second.</param>
    /// <param name="branch">Length of the branches.</param>
    public void Paint(IDrawList list, Vector3 from, Vector3 to, float width, ulong form, float branch = 3.2f)
    {
        _random.State = form;
        Span<Vector3> points = stackalloc Vector3[Points];
        (points[0], points[^1]) = (from, to);
        float sway = Vector3.Distance(from, to) * 0.17f;
        for (int step = Points - 1; step > 1; step /= 2, sway *= 0.52f)
        {
            for (int i = step / 2; i < Points; i += step)
                points[i] = ((points[i - (step / 2)] + points[i + (step / 2)]) / 2) + (Aside() * sway);
        }
        for (int i = 1; i < Points; i++)
        {
            _halo.PaintLine(list, points[i - 1], points[i], width * 5);
            _core.PaintLine(list, points[i - 1], points[i], width);
            if (i % 4 == 2 && branch > 0)
                _branch.PaintLine(list, points[i], points[i] + (Aside() * branch), width * 0.6f);
        }
    }

    private Vector3 Aside() => new(_random.Range(-1f, 1), _random.Range(-0.8f, 0.8f), _random.Range(-1f, 1));
}
