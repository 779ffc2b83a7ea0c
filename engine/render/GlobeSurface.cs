namespace Engine.Render;

/// <summary>Look of a planet in space. Amounts go from 0 to 1.</summary>
public sealed record GlobeSurface
{
    /// <summary>Seed of the land's shape.</summary>
    public float Seed { get; init; }

    /// <summary>Four colours, from the lowest to the highest ground.</summary>
    public Color Low { get; init; }
    public Color Middle { get; init; }
    public Color High { get; init; }
    public Color Peak { get; init; }

    public Color Air { get; init; }

    /// <summary>Height up to which the land is flooded. 0: no sea.</summary>
    public float Sea { get; init; }
    public Color SeaColor { get; init; } = Color.Rgb(0x1F5C8C);

    /// <summary>Reach of the ice around the poles.</summary>
    public float Ice { get; init; }

    public float Clouds { get; init; }
    public float Craters { get; init; }

    /// <summary>Amount of glowing veins in enemy areas.</summary>
    public float Ember { get; init; }

    /// <summary>Inner and outer radius of a ring of dust, in radii of the planet. 0: no ring.</summary>
    public Vector2 Ring { get; init; }

    /// <summary>Tilt of the axis in radians.</summary>
    public float Tilt { get; init; }
}
