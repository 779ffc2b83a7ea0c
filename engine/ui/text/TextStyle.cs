namespace Engine.UI;

/// <summary>A text style. Lengths are canvas units.</summary>
public readonly record struct TextStyle(FontWeight Weight, float Size, Color Color)
{
    /// <summary>Colour at the bottom of the letters, for a gradient.</summary>
    public Color Bottom { get; init; }

    public float Outline { get; init; }
    public Color OutlineColor { get; init; }

    /// <summary>Colour of the soft shadow.</summary>
    public Color ShadowColor { get; init; }

    public float ShadowBlur { get; init; }
    public float ShadowDrop { get; init; }

    /// <summary>Additional space between letters, as a share of the size.</summary>
    public float Spacing { get; init; }
}
