/// <summary>Target markers on the ground before an impact, with the radius of the damage.</summary>
public static class StrikeMarks
{
    private const uint Amber = 0xFFB040, Cyan = 0x58D8FF;

    public static Template Fire(float radius) => Target("fire", radius, Amber);

    public static Template Ice(float radius) => Target("ice", radius, Cyan);

    /// <summary>Circle with a cross and rings that close in.</summary>
    private static Template Target(string name, float radius, uint color) => Template.Of($"effect/strike-target-{name}-{radius}", o =>
    {
        AimMarks.AddCircle(o, radius, Brush(SpriteShape.Band, color, 2));
        o.Add(new Mark { Brush = Brush(SpriteShape.Reticle, color, 2.2f), Size = new Vector2(3.4f), Facing = MarkFacing.Ground });
        o.Add(new Mark { Brush = Brush(SpriteShape.Glow, color, 0.25f), Size = new Vector2(radius), Facing = MarkFacing.Ground });
        o.Add(new Particles
        {
            Emitters =
            [
                new Emitter
                {
                    Burst = 1, Rate = 3, Life = 0.55f, Size = radius, EndSize = 2, IsFlat = true, FadeIn = 0.4f, Shape = SpriteShape.Ring, Layer = SpriteLayer.Ground,
                    Additive = 0.9f, Intensity = 0.5f, EndIntensity = 1.6f, Bright = Color.Rgb(color, 0.6f), Dark = Color.Rgb(color),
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
