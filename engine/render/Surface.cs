namespace Engine.Render;

/// <summary>What a planet is made of, and its light. Amounts go from 0 to 1.</summary>
public sealed record Surface
{
    /// <summary>Four tones from the dark rock to the pale dust on top.</summary>
    public Color Deep { get; init; } = Color.Rgb(0x35314E);
    public Color Rock { get; init; } = Color.Rgb(0x4A425F);
    public Color Dust { get; init; } = Color.Rgb(0x685A70);
    public Color Pale { get; init; } = Color.Rgb(0x8E7A7C);

    /// <summary>What grows or shines in the hollows.</summary>
    public Color Growth { get; init; } = Color.Rgb(0x27585F);
    public float GrowthAmount { get; init; } = 1;

    /// <summary>Another whole number gives other drifts, cracks and stones.</summary>
    public int Seed { get; init; }

    public float DustAmount { get; init; } = 0.5f;

    /// <summary>Slabs of bare rock with cracks between them.</summary>
    public float RockAmount { get; init; } = 0.5f;

    public LightingPreset Lighting { get; init; } = new();
}
