namespace Engine.UI;

/// <summary>A canvas for the layers of an icon. Its size is 100 × 100, y down, and edges are antialiased.</summary>
public sealed class IconSheet
{
    private readonly int _pixels;
    private readonly Vector4[] _ink;        // premultiplied by alpha

    internal IconSheet(int pixels)
    {
        _pixels = pixels;
        _ink = new Vector4[pixels * pixels];
    }

    /// <param name="shape">Returns the distance to the edge, negative inside. See <see cref="Shapes"/>.</param>
    /// <param name="top">Colour at the top.</param>
    /// <param name="bottom">Colour at the bottom of the canvas, for a gradient.</param>
    /// <param name="soft">Width of the soft edge. 0: one pixel.</param>
    public void Fill(Func<Vector2, float> shape, Color top, Color? bottom = null, float soft = 0)
    {
        float pixel = 100f / _pixels, edge = soft > 0 ? soft : pixel;
        for (int i = 0; i < _ink.Length; i++)
        {
            var point = new Vector2(((i % _pixels) + 0.5f) * pixel, ((i / _pixels) + 0.5f) * pixel);
            float cover = Math.Clamp(0.5f - (shape(point) / edge), 0, 1);
            if (cover <= 0)
                continue;
            Color color = Color.Mix(top, bottom ?? top, point.Y / 100);
            float alpha = color.A * cover;
            _ink[i] = new Vector4(color.R * alpha, color.G * alpha, color.B * alpha, alpha) + (_ink[i] * (1 - alpha));
        }
    }

    internal uint[] ToPixels() => [.. _ink.Select(ink => new Color(ink.X, ink.Y, ink.Z, ink.W).Pack())];
}
