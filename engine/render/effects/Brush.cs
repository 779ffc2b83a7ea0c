namespace Engine.Render;

/// <summary>Look of a line, trail or mark.</summary>
public sealed record Brush
{
    public SpriteShape Shape { get; init; } = SpriteShape.Beam;
    public SpriteLayer Layer { get; init; } = SpriteLayer.Spark;

    /// <summary>Colour of the light parts of the picture. Its alpha applies to the whole.</summary>
    public Color Bright { get; init; } = Color.White;

    /// <summary>Colour of the dark parts.</summary>
    public Color? Dark { get; init; }

    /// <summary>Brightness. Above 1 it glows.</summary>
    public float Intensity { get; init; } = 1;

    /// <summary>0: covers what is behind; 1: only adds light.</summary>
    public float Additive { get; init; } = 1;

    /// <summary>Draws a quad that is spanned by two half axes.</summary>
    /// <param name="list">List to draw into.</param>
    /// <param name="center">Centre of the quad.</param>
    /// <param name="x">From the centre to the right edge.</param>
    /// <param name="y">From the centre to the upper edge.</param>
    /// <param name="opacity">Opacity from 0 to 1.</param>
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

    /// <summary>Draws a quad from one point to another that faces the viewer.</summary>
    public void PaintLine(IDrawList list, Vector3 from, Vector3 to, float width, float opacity = 1)
    {
        Vector3 forward = Vector3.Cross(list.Right, list.Up), half = (to - from) / 2;
        Vector3 side = Vector3.Cross(half, forward);
        if (side.LengthSquared() > 1e-8f)           // seen from its end it has no width
            Paint(list, (from + to) / 2, half, Vector3.Normalize(side) * (width / 2), opacity);
    }

    /// <summary>Draws a quad from one point to another that lies on the ground.</summary>
    public void PaintFlatLine(IDrawList list, Vector3 from, Vector3 to, float width, float opacity = 1)
    {
        Vector3 half = (to - from) / 2, side = new(-half.Z, 0, half.X);
        if (side.LengthSquared() > 1e-8f)
            Paint(list, (from + to) / 2, half, Vector3.Normalize(side) * (width / 2), opacity);
    }
}
