/// <summary>What lies on the ground below things.</summary>
public static class Marks
{
    /// <summary>The soft dark spot under a unit. Without it everything seems to float.</summary>
    public static readonly Brush Contact = new() { Shape = SpriteShape.Shade, Layer = SpriteLayer.Ground, Additive = 0, Bright = Color.Rgb(0x1A1430, 0.5f) };

    /// <summary>The light that the player's buildings throw on the ground.</summary>
    public static readonly Brush TeamGlow = new() { Shape = SpriteShape.Glow, Layer = SpriteLayer.Ground, Bright = Color.Rgb(0x2E9AE0), Intensity = 0.3f };

    private static readonly Brush s_bossRing = new()
    {
        Shape = SpriteShape.Ring, Layer = SpriteLayer.Ground, Additive = 0.5f, Bright = Color.Rgb(0xFF5A2A), Dark = Color.Rgb(0x8A1A1A), Intensity = 1.5f,
    };

    /// <summary>A ring that says: this one leads them.</summary>
    public static Template Boss => Template.Of("effect/boss-marker", o => o.Add(new Mark { Brush = s_bossRing, Size = new Vector2(7), Facing = MarkFacing.Ground }));

    /// <param name="radius">Of the unit's feet.</param>
    public static Mark Under(float radius) => new() { Brush = Contact, Size = new Vector2(radius), Facing = MarkFacing.Ground };

    public static Mark Glow(float radius) => new() { Brush = TeamGlow, Size = new Vector2(radius), Facing = MarkFacing.Ground };
}
