/// <summary>Lights on the ground that brighten one after the other along a path.</summary>
public sealed class TrailLights : Visual
{
    private const float Step = 0.9f, Speed = 4, Radius = 5.5f;

    private static readonly Brush s_glow = new() { Shape = SpriteShape.Glow, Layer = SpriteLayer.Ground, Bright = Color.Rgb(0x58D8FF) };

    /// <summary>Positions in the world, from the start of the path to its end.</summary>
    public required IReadOnlyList<Vector3> Positions { get; init; }

    public override void Draw(IDrawList list)
    {
        float time = (float)(Clock.Now % 1000) * Speed;
        for (int i = 0; i < Positions.Count; i++)
        {
            float wave = MathF.Pow(0.5f + (0.5f * MathF.Sin((i * Step) - time)), 3), radius = Radius + (3 * wave);
            s_glow.Paint(list, Positions[i] + new Vector3(0, 0.02f, 0), new Vector3(radius, 0, 0), new Vector3(0, 0, radius), 0.3f + (0.6f * wave));
        }
    }
}
