namespace Engine.Render;

/// <summary>How a thing looks in this frame; all its parts share it.</summary>
/// <param name="Tint">Red, green and blue multiply the painted colour; alpha scales its glow, 128 = as painted.</param>
/// <param name="Cover">Painted over the model, alpha = how much: frozen, hit flash, charred, dead.</param>
/// <param name="Opacity">Below 1 one sees through it: fading away, a dome of energy, a building that is only planned.</param>
public readonly record struct Appearance(uint Tint, uint Cover, float Opacity = 1)
{
    private const uint GlowAsPainted = 0x80000000;

    public static readonly Appearance Plain = new(GlowAsPainted | 0xFFFFFF, 0);

    /// <summary>The colours of the model multiplied by this one.</summary>
    public static Appearance Tinted(Color color) => Plain with { Tint = GlowAsPainted | (color.Pack() & 0xFFFFFF) };

    /// <summary>Painted over with a colour; its alpha says how much.</summary>
    public static Appearance Covered(Color color) => Plain with { Cover = color.Pack() };
}
