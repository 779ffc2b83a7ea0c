namespace Engine.UI;

/// <summary>How a rounded box looks. All lengths are canvas units.</summary>
public readonly record struct BoxStyle(Color Top, Color Bottom, float Radius)
{
    /// <summary>The border's colour.</summary>
    public Color Edge { get; init; }

    /// <summary>The border lies inside the box.</summary>
    public float EdgeWidth { get; init; }

    /// <summary>From 0 to 1: a bright line along the inner top edge.</summary>
    public float Light { get; init; }

    /// <summary>A soft shadow or glow around the box.</summary>
    public Color Shade { get; init; }

    public float ShadeBlur { get; init; }

    /// <summary>How far the shadow lies below the box.</summary>
    public float ShadeDrop { get; init; }

    /// <summary>The shade is light that is added, not a shadow that covers.</summary>
    public bool Glow { get; init; }
}
