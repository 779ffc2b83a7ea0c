/// <summary>Warnings on the ground where something is about to come down, as large as what it reaches.</summary>
public static class StrikeMarks
{
    private const uint Amber = 0xFFB040, Cyan = 0x58D8FF;

    public static Template Fire(float radius) => Target("fire", radius, Amber);

    public static Template Ice(float radius) => Target("ice", radius, Cyan);

    /// <summary>An outline, a cross in its middle, and rings that close in on it.</summary>
    private static Template Target(string name, float radius, uint color) => Template.Of($"effect/strike-target-{name}-{radius}", o =>
    {
        o.Add(new Mark { Brush = Brush(SpriteShape.Ring, color, 1.6f), Size = new Vector2(radius * 1.1f), Facing = MarkFacing.Ground });
        o.Add(new Mark { Brush = Brush(SpriteShape.Reticle, color, 2.2f), Size = new Vector2(3.4f), Facing = MarkFacing.Ground });
        o.Add(new Mark { Brush = Brush(SpriteShape.Glow, color, 0.3f), Size = new Vector2(radius), Facing = MarkFacing.Ground });
        o.Add(new Particles
        {
            Emitters =
            [
                new Emitter
                {
                    Burst = 1, Rate = 4, Life = 0.5f, Size = radius * 1.1f, EndSize = 2, IsFlat = true, FadeIn = 0.3f, Shape = SpriteShape.Ring, Layer = SpriteLayer.Ground,
                    Additive = 0.8f, Intensity = 1.2f, EndIntensity = 2, Bright = Color.Rgb(color, 0.8f), Dark = Color.Rgb(color),
                },
            ],
            IsLooping = true,
        });
    });

    private static Brush Brush(SpriteShape shape, uint color, float intensity) => new()
    {
        Shape = shape, Layer = SpriteLayer.Ground, Bright = Color.Rgb(color), Dark = Color.Rgb(color), Intensity = intensity, Additive = 0.6f,
    };
}
