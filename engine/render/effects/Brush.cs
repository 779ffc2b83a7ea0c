namespace Engine.Render;

/// <summary>What a line, a trail or a mark is painted with.</summary>
public sealed record Brush
{
    public SpriteShape Shape { get; init; } = SpriteShape.Beam;
    public SpriteLayer Layer { get; init; } = SpriteLayer.Spark;

    /// <summary>For the light parts of the picture. Its alpha is that of the whole.</summary>
    public Color Bright { get; init; } = Color.White;

    /// <summary>For the dark parts.</summary>
    public Color? Dark { get; init; }

    /// <summary>Above 1 it begins to glow.</summary>
    public float Intensity { get; init; } = 1;

    /// <summary>0 covers what is behind, 1 only adds light.</summary>
    public float Additive { get; init; } = 1;

    /// <summary>A picture that is spanned by two directions, each half as long as it is.</summary>
    /// <param name="list">Where it is to be seen.</param>
    /// <param name="center">Its middle.</param>
    /// <param name="x">To its right end.</param>
    /// <param name="y">To its upper end.</param>
    /// <param name="opacity">How much of it is there.</param>
    public void Paint(IDrawList list, Vector3 center, Vector3 x, Vector3 y, float opacity = 1) => list.Add(Layer, new Sprite
    {
        Center = center,
        Shape = Shape,
        AxisX = x,
        AxisY = y,
        Additive = Additive,
        Intensity = Intensity,
        Bright = Bright.Fade(opacity).Pack(),
        Dark = (Dark ?? Bright).Pack(),
    });

    /// <summary>A picture stretched from one point to another, turned towards the viewer.</summary>
    public void PaintLine(IDrawList list, Vector3 from, Vector3 to, float width, float opacity = 1)
    {
        Vector3 forward = Vector3.Cross(list.Right, list.Up), half = (to - from) / 2;
        Vector3 side = Vector3.Cross(half, forward);
        if (side.LengthSquared() > 1e-8f)           // seen from its end it is a point
            Paint(list, (from + to) / 2, half, Vector3.Normalize(side) * (width / 2), opacity);
    }

    /// <summary>The same, lying on the ground.</summary>
    public void PaintFlatLine(IDrawList list, Vector3 from, Vector3 to, float width, float opacity = 1)
    {
        Vector3 half = (to - from) / 2, side = new(-half.Z, 0, half.X);
        if (side.LengthSquared() > 1e-8f)
            Paint(list, (from + to) / 2, half, Vector3.Normalize(side) * (width / 2), opacity);
    }
}
