namespace Engine.UI;

/// <summary>A kind of text. Lengths are canvas units.</summary>
public readonly record struct TextStyle(FontWeight Weight, float Size, Color Color)
{
    /// <summary>Gives the letters a gradient: their colour at the foot.</summary>
    public Color Bottom { get; init; }

    public float Outline { get; init; }
    public Color OutlineColor { get; init; }

    /// <summary>The colour of a soft shadow.</summary>
    public Color ShadowColor { get; init; }

    public float ShadowBlur { get; init; }
    public float ShadowDrop { get; init; }

    /// <summary>Extra room between letters, as a share of the size.</summary>
    public float Spacing { get; init; }
}
