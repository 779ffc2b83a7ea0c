using static ShotKit;

/// <summary>Dust, lights and fires of dropped objects.</summary>
public static class StrikeEffects
{
    /// <summary>Light that flashes about once per second, with a ring on the ground.</summary>
    public static Template MineLamp => Template.Of("effect/mine-lamp", o => o.Add(new Particles
    {
        Emitters =
        [
            Shine(SpriteShape.Flash, 0xFFF0C0, 0xFFB040, 0xFF8A20, 4) with { Burst = 1, Offset = new(0, 1.4f, 0), Life = 0.35f, Size = 1.9f, EndSize = 0.7f, Angle = 0 },
            Shine(SpriteShape.Ring, 0xFFB040, 0xFF8A20, 0xFF8A20, 1.3f) with { Burst = 1, Layer = SpriteLayer.Ground, IsFlat = true, Life = 0.7f, Size = 1.5f, EndSize = 4.4f },
        ],
        Flash = new Flash(Color.Rgb(0xFFB040), 6, 0.9f, 0.35f),
        Duration = 0.9f,
        IsLooping = true,
        PlaysWhenShown = false,
    }));

    public static Template MineDust => Template.Of("effect/mine-dust", o => o.Add(new Particles
    {
        Emitters =
        [
            new Emitter
            {
                Shape = SpriteShape.SmokeB, Burst = 14, Offset = new(0, 0.3f, 0), StaysAbove = true, Ahead = 1, Speed = (5, 11), Drag = 3, Gravity = 12, Life = (0.5f, 1), Size = (0.5f, 0.8f), EndSize = (1.1f, 1.8f),
            }.InGroundColor(0.75f),
            Blasts.Earth with { Burst = 8, Speed = (6, 13), Size = (0.15f, 0.3f) },
        ],
        Duration = 0.1f,
        PlaysWhenShown = false,
    }));

    /// <summary>Burning fuel that spreads over the ground.</summary>
    public static Template NapalmSplash(float radius) => Template.Of($"effect/napalm-splash-{radius}", o =>
    {
        o.Transform.LocalScale = new Vector3(radius / Blasts.Reach);
        o.Add(new Particles
        {
            Emitters =
            [
                Blasts.Blaze, Blasts.ShockRing, Blasts.Fireball with { Burst = 16, Gravity = 6, Speed = (12, 24) }, Blasts.BrightFire,
                Shine(SpriteShape.Dash, 0xFFC050, 0xFF4A08, 0xFF6010, 3.4f) with
                {
                    Burst = 30, Additive = 0.6f, Direction = new(0, 0.7f, 0), Scatter = 1, StaysAbove = true, Speed = (14, 28), Gravity = 40, Life = (0.4f, 0.8f), Size = (0.2f, 0.4f), EndSize = 0.1f, Stretch = 0.03f,
                },
            ],
            Flash = new Flash(Color.Rgb(0xFF8A30), 13, 2.4f, 0.5f),
            Duration = 0.1f,
        });
        o.Add(new SoundWhenUsed { Sound = BlastSounds.Small });
        o.Add(new ShakeWhenUsed { Duration = 0.15f, Magnitude = 0.08f });
    });

    /// <summary>Burning area. <see cref="NapalmFlames.Init"/> sets its duration.</summary>
    public static Template NapalmFire(float radius) => Template.Of($"effect/napalm-fire-{radius}", o => o.Add(new Particles
    {
        Emitters =
        [
            PoisonShots.Shimmer(0xFF6A18, 0.2f) with { Size = radius * 1.5f },
            new Emitter
            {
                Burst = 2, Rate = 2, IsFlat = true, Life = 1.2f, Size = radius * 1.45f, Angle = 0, FadeIn = 0.2f, Shape = SpriteShape.Scorch, Layer = SpriteLayer.Ground,
                Bright = Color.Rgb(0x2A1A1C, 0.8f), EndBright = Color.Rgb(0x2A1A1C, 0), Dark = Color.Rgb(0x0C0608),
            },
            Fires.OnGround(default, radius * 0.9f, count: 11, size: 2.6f),
            new Emitter
            {
                Rate = radius * 0.9f, Disc = radius * 0.7f, Offset = new(0, 3, 0), Direction = new(0.35f, 0.9f, 0.1f), Scatter = 0.15f, Speed = (4, 7), Life = (1.2f, 2), Size = 1, EndSize = (2.6f, 3.8f),
                Angle = (-0.5f, 0.5f), FadeIn = 0.3f, Shape = SpriteShape.SmokeB, Bright = Color.Rgb(0x5C4A54, 0.5f), EndBright = Color.Rgb(0x6A5C6A, 0), Dark = Color.Rgb(0x241A26),
            },
            Shine(SpriteShape.Spark, 0xFFD070, 0xFF5010, 0xFF6A18, 4) with
            {
                Rate = radius * 1.5f, Disc = radius * 0.9f, Direction = Vector3.UnitY, Scatter = 0.4f, Speed = (6, 12), Drag = 0.6f, Gravity = -4, Life = (0.6f, 1.2f), Size = 0.14f, EndSize = 0.05f, Stretch = 0.03f,
            },
        ],
        Stain = new Stain(radius * 0.95f, Color.Rgb(0x302028, 0.8f), Color.Rgb(0x100A0E), SpriteShape.Scorch),
        PlaysWhenShown = false,
    }));
}
