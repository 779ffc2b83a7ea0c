namespace Engine.Render;

/// <summary>Colours and opacity of an object in this frame, shared by all its parts.</summary>
/// <param name="Tint">Red, green and blue multiply the painted colour. Alpha scales the glow; 128 leaves it unchanged.</param>
/// <param name="Cover">Colour painted over the model, with its strength as alpha. For frozen, hit, burnt and dead objects.</param>
/// <param name="Opacity">Below 1 the object is transparent, for example while it fades out.</param>
public readonly record struct Appearance(uint Tint, uint Cover, float Opacity = 1)
{
    private const uint GlowAsPainted = 0x80000000;

    public static readonly Appearance Plain = new(GlowAsPainted | 0xFFFFFF, 0);

    /// <summary>Multiplies the model's colours by a colour.</summary>
    public static Appearance Tinted(Color color) => Plain with { Tint = GlowAsPainted | (color.Pack() & 0xFFFFFF) };

    /// <summary>Covers the model with a colour. Its alpha is the strength.</summary>
    public static Appearance Covered(Color color) => Plain with { Cover = color.Pack() };
}
