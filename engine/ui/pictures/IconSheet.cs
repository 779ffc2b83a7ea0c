namespace Engine.UI;

/// <summary>A square on which shapes are laid over each other with smooth edges. They count on a grid of 100 by 100, y down.</summary>
public sealed class IconSheet
{
    private readonly int _pixels;
    private readonly Vector4[] _ink;        // multiplied by its opacity

    internal IconSheet(int pixels)
    {
        _pixels = pixels;
        _ink = new Vector4[pixels * pixels];
    }

    /// <param name="shape">The distance to its edge, negative inside. See <see cref="Shapes"/>.</param>
    /// <param name="top">Its colour.</param>
    /// <param name="bottom">The colour at the foot of the sheet, if it has a gradient.</param>
    /// <param name="soft">How wide its edge is. 0: one pixel.</param>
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
