/// <summary>Marks on the ground below objects.</summary>
public static class Marks
{
    /// <summary>Soft dark spot below a unit, without which units seem to float.</summary>
    public static readonly Brush Contact = new() { Shape = SpriteShape.Shade, Layer = SpriteLayer.Ground, Additive = 0, Bright = Color.Rgb(0x1A1430, 0.5f) };

    /// <summary>Light of the player's buildings on the ground.</summary>
    public static readonly Brush TeamGlow = new() { Shape = SpriteShape.Glow, Layer = SpriteLayer.Ground, Bright = Color.Rgb(0x2E9AE0), Intensity = 0.3f };

    private static readonly Brush
        s_corner = new() { Shape = SpriteShape.Dash, Layer = SpriteLayer.Ground, Bright = Color.Rgb(0x38E4FF), Intensity = 1.8f, Additive = 0 },
        s_cornerOutside = s_corner with { Bright = Color.Rgb(0xFF5038) },
        s_cornerRim = new() { Shape = SpriteShape.Band, Layer = SpriteLayer.Ground, Bright = Color.Rgb(0x04162C, 0.9f), Additive = 0 };

    /// <summary>Ring around a boss.</summary>
    public static Template Boss => Template.Of("effect/boss-marker", o => o.Add(new BossRing()));

    /// <summary>Radius of an explosion, for developers.</summary>
    public static Template Explosion => Template.Of("effect/explosion-gizmo", o => o.Add(new ExplosionGizmo { duration = 1.5f, color = Color.Rgb(0xFF9A30) }));

    /// <summary>Corners of the area where a skill can be cast.</summary>
    public static Template Square => Template.Of("effect/square-pointer", o => o.Add(new RectPointer
    {
        leftTop = Corner(o, 1, -1),
        rightTop = Corner(o, -1, -1),
        leftBottom = Corner(o, 1, 1),
        rightBottom = Corner(o, -1, 1),
        Inside = s_corner,
        Outside = s_cornerOutside,
    }));

    /// <param name="radius">Radius of the unit's feet.</param>
    public static Mark Under(float radius) => new() { Brush = Contact, Size = new Vector2(radius), Facing = MarkFacing.Ground };

    public static Mark Glow(float radius) => new() { Brush = TeamGlow, Size = new Vector2(radius), Facing = MarkFacing.Ground };

    /// <param name="o">Marker with the four corners.</param>
    /// <param name="x">1: points to the right. -1: to the left.</param>
    /// <param name="z">1: points up. -1: points down.</param>
    private static SceneObject Corner(SceneObject o, float x, float z) => o.AddChild("Corner", corner =>
    {
        const float Length = 9;
        Line line = corner.Add(new Line { Brush = s_corner, Halo = s_cornerRim, HaloWidth = 2.1f, Count = 3, Width = 1, IsInWorld = false, IsFlat = true });
        (line[0], line[1], line[2]) = (new Vector3(x * Length, 0, 0), default, new Vector3(0, 0, z * Length));
    });
}
