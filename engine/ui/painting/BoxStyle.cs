namespace Engine.UI;

/// <summary>How a rounded box looks. All lengths are canvas units.</summary>
public readonly record struct BoxStyle(Color Top, Color Bottom, float Radius)
{
    /// <summary>The border's colour.</summary>
    public Color BorderColor { get; init; }

    /// <summary>The border lies inside the box.</summary>
    public float BorderWidth { get; init; }

    /// <summary>From 0 to 1: a bright line along the inner top edge.</summary>
    public float Highlight { get; init; }

    /// <summary>A soft shadow or glow around the box.</summary>
    public Color ShadowColor { get; init; }

    public float ShadowBlur { get; init; }

    /// <summary>How far the shadow lies below the box.</summary>
    public float ShadowDrop { get; init; }

    /// <summary>The shade is light that is added, not a shadow that covers.</summary>
    public bool IsGlow { get; init; }
}
