using static ShotKit;

/// <summary>Effects of landing objects.</summary>
public static class LandingEffects
{
    private const uint Cyan = 0x58D8FF;

    private static readonly Brush s_area = new()
    {
        Shape = SpriteShape.Ring, Layer = SpriteLayer.Ground, Bright = Color.Rgb(0xF4FCFF), Dark = Color.Rgb(Cyan), Intensity = 2, Additive = 0.5f,
    };

    /// <summary>Below the area's ring, which would not show on snow.</summary>
    private static readonly Brush s_rim = s_area with { Bright = AimMarks.Rim, Dark = null, Intensity = 1, Additive = 0 };

    /// <summary>Rings that close in on the target during the fall.</summary>
    public static Template Marker => Template.Of("effect/landing-marker", o => o.Add(new Particles
    {
        Emitters =
        [
            Shine(SpriteShape.Ring, 0xE8FAFF, Cyan, Cyan, 2) with
            {
                Burst = 1, Rate = 3.5f, Layer = SpriteLayer.Ground, IsFlat = true, Life = 0.6f, Size = 7, EndSize = 1.2f, FadeIn = 0.25f, EndBright = Color.Rgb(Cyan),
            },
            Shine(SpriteShape.Reticle, 0xF4FCFF, Cyan, Cyan, 2.2f) with { Burst = 1, Layer = SpriteLayer.Ground, IsFlat = true, Life = 1.4f, Size = 4, EndSize = 3.4f, Angle = 0, Spin = 1.2f, EndBright = Color.Rgb(Cyan) },
        ],
        Duration = 2,
        IsLooping = true,
        PlaysWhenShown = false,
    }));

    /// <summary>Landing of a heavy object, with dust, earth and a crater that stays.</summary>
    public static Template Touchdown => Template.Of("effect/touchdown", o => o.Add(new Particles
    {
        Emitters =
        [
            Shine(SpriteShape.Ring, 0xFFF4E0, 0xB098A0, 0xC8A8A0, 1.4f) with { Burst = 1, Layer = SpriteLayer.Ground, IsFlat = true, Life = 0.4f, Size = 2, EndSize = 9 },
            Dust with { Burst = 46 },
            Blasts.Earth with { Burst = 22, Speed = (12, 24), Size = (0.25f, 0.6f) },
        ],
        Flash = new Flash(Color.Rgb(0x8AD8FF), 12, 1.5f, 0.25f),
        Stain = new Stain((7, 8), Color.Rgb(0x3A303E, 0.8f), Color.Rgb(0x141018), SpriteShape.Scorch),
        Duration = 0.1f,
        PlaysWhenShown = false,
    }));

    /// <summary>Dust of legs that hit the ground.</summary>
    public static Template SmallDust => Template.Of("effect/small-touchdown", o => o.Add(new Particles
    {
        Emitters = [Dust with { Burst = 22, Ahead = 2, Speed = (8, 15), Size = (0.6f, 1), EndSize = (1.4f, 2.2f) }, Blasts.Earth with { Burst = 8, Speed = (6, 13), Size = (0.15f, 0.3f) }],
        Duration = 0.1f,
        PlaysWhenShown = false,
    }));

    /// <summary>Braking jets, which play during the fall.</summary>
    public static Template Jets => Template.Of("effect/landing-jets", o => o.Add(new Particles
    {
        Emitters =
        [
            Shine(SpriteShape.Fire, 0xD8F6FF, 0x4AA0FF, 0x3AB0FF, 3) with
            {
                Rate = 120, Radius = 0.8f, Direction = -Vector3.UnitY, Scatter = 0.1f, Speed = (22, 30), Life = (0.12f, 0.2f), Size = 1.2f, EndSize = 0.4f, Spin = (-4, 4), StaysWithObject = true, Layer = SpriteLayer.Fire, Additive = 0.6f,
            },
            Puff(SpriteShape.SmokeA, 0xE4DCE8, 0xA898A8, 0x70627C, 0.45f) with { RatePerUnit = 0.5f, Life = (0.25f, 0.7f), Size = (0.5f, 0.9f), EndSize = (1, 1.8f), Angle = (-0.5f, 0.5f) },
        ],
        Duration = 0.42f,
    }));

    /// <summary>Steam from overheated barrels.</summary>
    public static Template Steam => Template.Of("effect/overheated", o => o.Add(new Particles
    {
        Emitters =
        [
            Puff(SpriteShape.SmokeA, 0xF0F0F4, 0xC0B8C8, 0x8A8096, 0.7f) with
            {
                Rate = 26, Radius = 0.4f, Direction = new(0.2f, 1, 0.5f), Scatter = 0.3f, Speed = (3, 6), Gravity = -3, Drag = 1, Life = (0.5f, 1), Size = 0.4f, EndSize = (1.2f, 1.9f), Angle = (-0.5f, 0.5f), FadeIn = 0.1f,
            },
        ],
        IsLooping = true,
        PlaysWhenShown = false,
    }));

    /// <summary>Shows the area that the object clears or covers, while the player aims.</summary>
    public static Template Area(float radius) => Template.Of($"effect/aim-area-{radius}", o =>
    {
        AimMarks.Spot.Instantiate(o);
        o.Add(new Mark { Brush = s_rim, Size = new Vector2(radius * 1.13f), Facing = MarkFacing.Ground });
        o.Add(new Mark { Brush = s_area, Size = new Vector2(radius), Facing = MarkFacing.Ground });
    });

    private static Emitter Dust => new Emitter
    {
        Shape = SpriteShape.SmokeB, Offset = new(0, 0.5f, 0), StaysAbove = true, Ahead = 3, Speed = (14, 26), Drag = 3, Gravity = 14, Life = (0.7f, 1.5f), Size = (0.9f, 1.4f), EndSize = (2, 3.2f), Angle = (-0.5f, 0.5f), Spin = (-0.4f, 0.4f),
    }.InGroundColor(0.85f);
}
