namespace Engine.Render;

/// <summary>Ground and light of a planet. Amounts go from 0 to 1.</summary>
public sealed record Surface
{
    /// <summary>Four colours, from the dark rock to the pale dust on top.</summary>
    public Color Deep { get; init; } = Color.Rgb(0x35314E);
    public Color Rock { get; init; } = Color.Rgb(0x4A425F);
    public Color Dust { get; init; } = Color.Rgb(0x685A70);
    public Color Pale { get; init; } = Color.Rgb(0x8E7A7C);

    /// <summary>Colour of plants or glowing matter in the hollows.</summary>
    public Color Growth { get; init; } = Color.Rgb(0x27585F);
    public float GrowthAmount { get; init; } = 1;

    /// <summary>Colour of the <see cref="Paving"/>, and of the gaps between its slabs. The alpha of the gaps is the strength of their colour.</summary>
    public Color Slabs { get; init; } = Color.Rgb(0x697281);
    public Color Gaps { get; init; } = Color.Rgb(0, 0);

    /// <summary>Seed of the pattern of dust, cracks and stones.</summary>
    public int Seed { get; init; }

    public float DustAmount { get; init; } = 0.5f;

    /// <summary>Amount of bare rock with cracks.</summary>
    public float RockAmount { get; init; } = 0.5f;

    /// <summary>Opacity of blood and soot on the ground. On a pale ground they need less, or they look like ink.</summary>
    public float StainOpacity { get; init; } = 1;

    public LightingPreset Lighting { get; init; } = new();
}
