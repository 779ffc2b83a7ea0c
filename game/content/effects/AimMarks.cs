/// <summary>Markers on the ground while the player aims. White and cyan, flat, and never above a unit.</summary>
/// <remarks>
/// The parts of the aiming line lie flat when their object is pitched by 90 degrees. Their visible forward direction is then
/// the object's left.
/// </remarks>
public static class AimMarks
{
    internal static readonly Brush
        Arrowhead = new() { Shape = SpriteShape.Arrow, Layer = SpriteLayer.Ground, Bright = Color.Rgb(White, 0.95f), Dark = Color.Rgb(Cyan), Intensity = 2.2f, Additive = 0.5f },
        Haze = new() { Shape = SpriteShape.Glow, Layer = SpriteLayer.Ground, Bright = Color.Rgb(Cyan, 0.5f), Intensity = 1.5f },
        Fan = new() { Shape = SpriteShape.Wedge, Layer = SpriteLayer.Ground, Bright = Color.Rgb(0xB8ECFF, 0.7f), Dark = Color.Rgb(Cyan), Intensity = 1.3f, Additive = 0.5f };

    /// <summary>Dark colour around the marks, which would not show on snow.</summary>
    internal static readonly Color Rim = Color.Rgb(0x04162C, 0.9f);

    private const uint White = 0xF4FCFF, Cyan = 0x58D8FF;
    private const int CircleSides = 48;

    private static readonly Brush
        s_band = new() { Shape = SpriteShape.Band, Layer = SpriteLayer.Ground, Bright = Color.Rgb(0xA8E8FF, 0.3f), Dark = Color.Rgb(Cyan), Intensity = 1.2f, Additive = 0.5f },
        s_spot = new() { Shape = SpriteShape.Reticle, Layer = SpriteLayer.Ground, Bright = Color.Rgb(0x8CE4FF), Dark = Color.Rgb(Cyan), Intensity = 2.4f, Additive = 0.6f },
        s_target = new() { Shape = SpriteShape.Reticle, Layer = SpriteLayer.Ground, Bright = Color.Rgb(White), Dark = Color.Rgb(Cyan), Intensity = 2.4f, Additive = 0.5f };

    private static readonly Brush
        s_lane = new() { Shape = SpriteShape.Band, Layer = SpriteLayer.Ground, Bright = Rim, Additive = 0 },
        s_edge = new() { Shape = SpriteShape.Band, Layer = SpriteLayer.Ground, Bright = Color.Rgb(0x8CE4FF), Dark = Color.Rgb(Cyan), Intensity = 2.4f, Additive = 0.5f },
        s_rim = new() { Shape = SpriteShape.Reticle, Layer = SpriteLayer.Ground, Bright = Rim, Additive = 0 };

    public static Template Line => Template.Of("effect/aim-line", o => o.Add(new TargetIndicator { targetPrefab = Target, arrowPrefab = Arrow, fillPrefab = Fill, arrowSpacing = 5 }));

    /// <summary>One arrow of a row. The light moves away from the player's gun.</summary>
    public static Template Arrow => Template.Of("effect/aim-arrow", o =>
    {
        o.Add(new Mark { Brush = Arrowhead, Size = new Vector2(-1.5f, 1.6f), Facing = MarkFacing.Own });
        o.Add(new RunningLight());
    });

    /// <summary>Area below the arrows. One unit long and wide, to be scaled.</summary>
    public static Template Fill => Template.Of("effect/aim-fill", o =>
    {
        o.Add(new Mark { Brush = s_lane, Size = new Vector2(-0.5f, 0.56f), Facing = MarkFacing.Own });
        o.Add(new Mark { Brush = s_band, Size = new Vector2(-0.5f, 0.5f), Facing = MarkFacing.Own });
    });

    /// <summary>Area of a cone-shaped skill. Its <see cref="ConeIndicator"/> defines angle and length.</summary>
    public static Template Cone => Template.Of("effect/aim-cone", o => o.Add(new AimCone { Cone = o.Add(new ConeIndicator()), Fan = Fan, Arrowhead = Arrowhead }));

    /// <summary>Ring at the landing point of a shot.</summary>
    public static Template Target => Template.Of("effect/aim-target", o =>
    {
        o.Add(new Mark { Brush = s_target, Size = new Vector2(3.6f), Facing = MarkFacing.Own });
        o.Add(new Mark { Brush = Haze, Size = new Vector2(5), Facing = MarkFacing.Own });
    });

    /// <summary>Target area of a skill. Flat and transparent, so that everything on it stays visible.</summary>
    public static Template Spot => Template.Of("effect/aim-spot", o =>
    {
        o.Add(new Mark { Brush = s_rim, Size = new Vector2(5.5f), Facing = MarkFacing.Ground });
        o.Add(new Mark { Brush = s_spot, Size = new Vector2(5), Facing = MarkFacing.Ground });
    });

    /// <summary>Target area of a skill whose blast has this radius.</summary>
    public static Template BlastArea(float radius) => Template.Of($"effect/aim-blast-area-{radius}", o =>
    {
        Line circle = AddCircle(o, radius, s_edge);
        (circle.Halo, circle.HaloWidth) = (s_lane, 1.8f);
        o.Add(new Mark { Brush = Haze with { Intensity = 0.5f }, Size = new Vector2(radius), Facing = MarkFacing.Ground });
        o.Add(new Mark { Brush = s_rim, Size = new Vector2(3.6f), Facing = MarkFacing.Ground });
        o.Add(new Mark { Brush = s_spot, Size = new Vector2(3.3f), Facing = MarkFacing.Ground });
    });

    /// <summary>Adds a circle that lies on the ground.</summary>
    internal static Line AddCircle(SceneObject o, float radius, Brush brush)
    {
        Line circle = o.Add(new Line { Brush = brush, Count = CircleSides + 1, IsInWorld = false, IsFlat = true });
        for (int i = 0; i <= CircleSides; i++)
        {
            (float sine, float cosine) = MathF.SinCos(i * MathF.Tau / CircleSides);
            circle[i] = new Vector3(sine * radius, 0, cosine * radius);
        }
        return circle;
    }
}
