namespace Engine.UI;

/// <summary>Look of a rounded box. Lengths are canvas units.</summary>
public readonly record struct BoxStyle(Color Top, Color Bottom, float Radius)
{
    /// <summary>Colour of the border.</summary>
    public Color BorderColor { get; init; }

    /// <summary>Width of the border, which lies inside the box.</summary>
    public float BorderWidth { get; init; }

    /// <summary>Brightness of a line along the inner top edge, from 0 to 1.</summary>
    public float Highlight { get; init; }

    /// <summary>Colour of the soft shadow or glow around the box.</summary>
    public Color ShadowColor { get; init; }

    public float ShadowBlur { get; init; }

    /// <summary>Distance of the shadow below the box.</summary>
    public float ShadowDrop { get; init; }

    /// <summary>Adds the shadow colour as light, instead of covering what is behind.</summary>
    public bool IsGlow { get; init; }

    /// <summary>Returns the same box without transparency.</summary>
    public BoxStyle Opaque() => this with { Top = Top with { A = 1 }, Bottom = Bottom with { A = 1 } };
}
