using static ShotKit;

/// <summary>Pale glittering splinters, with frost at their hits.</summary>
public static class IceShots
{
    private const float DrawnRadius = 5;        // radius for which the effect is authored

    public static Template Muzzle => Moment("effect/muzzle-ice", new Flash(Color.Rgb(0x80D8FF), 6, 1.1f, 0.15f),
        Puff(SpriteShape.Mist, 0xE4F8FF, 0xA8DCFF, 0x8AC4F0, 0.6f) with
        {
            Burst = 9, Additive = 0.3f, Intensity = 1.2f, Direction = Vector3.UnitZ, Scatter = 0.3f, Speed = (3, 14), Drag = 4, Gravity = 1.5f,
            Life = (0.4f, 0.9f), Size = 0.5f, EndSize = (1.2f, 2),
        },
        Shine(SpriteShape.Flash, 0xFFFFFF, 0xB8ECFF, 0x70C8FF, 3.5f) with { Burst = 1, Offset = new(0, 0, 0.6f), Life = 0.1f, Size = 1.5f, EndSize = 0.9f });

    /// <summary>Mist that sinks from the muzzle after a shot.</summary>
    public static Template Breath => Template.Of("effect/muzzle-mist", o => o.Add(new Particles
    {
        Emitters = [Cold with { RatePerUnit = 0, Rate = 14, Radius = 0.3f, Gravity = 3, Size = 0.4f, EndSize = 1.3f, FadeIn = 0.2f }],
        Duration = 0.6f,
    }));

    public static Template SplinterHit => Moment("effect/splinter-hit", null,
        Chips with { Burst = 7, Direction = -Vector3.UnitZ, Scatter = 1, Speed = (4, 11), Life = 0.4f, Size = 0.26f, EndSize = 0.12f },
        Puff(SpriteShape.Mist, 0xD8F4FF, 0xA8DCFF, 0x8AC0E8, 0.3f) with { Burst = 3, Speed = 0.7f, Life = (0.6f, 1), Size = 0.6f, EndSize = 1.5f });

    /// <summary>Spikes that rise from the ground and stay for a moment.</summary>
    public static Template Blast(float radius) => Template.Of($"effect/frost-blast-{radius}", o =>
    {
        o.Transform.LocalScale = new Vector3(radius / DrawnRadius);
        o.Add(new FrostCrown { Spike = Shots.IceSpike.Mesh, Radius = DrawnRadius });
        o.Add(Burst);
    });

    public static Template BombTrail => Template.Of("trail/ice-bomb", o => o.AddTail(Cold, Glitter with { RatePerUnit = 1.5f, Radius = 1.5f, Speed = 1, Gravity = 8 }));

    /// <summary>Mist and splinters behind a wall of ice.</summary>
    /// <param name="width">Width of the wall.</param>
    public static Template WaveTrail(float width) => Template.Of($"trail/ice-wave-{width}", o => o.AddTail(
        Cold with { RatePerUnit = width * 0.1f, Radius = 0, Disc = width * 0.35f, Life = 0.7f },
        Glitter with { RatePerUnit = width * 0.2f, Disc = width * 0.4f, Direction = Vector3.UnitY, Scatter = 0.6f, Speed = (3, 9), Gravity = 16, Life = 0.6f }));

    public static void AddSplinter(SceneObject o)
    {
        o.AddSolid(Shots.Splinter, 1.7f);
        o.AddGlow(0.9f, 0x9AE0FF, 1);
        o.AddTail(Glitter);
    }

    /// <summary>Ice bomb. Its mist is <see cref="BombTrail"/>.</summary>
    public static void AddBomb(SceneObject o)
    {
        o.AddSolid(Shots.IceBomb, 1.5f).Add(new Wobble { Spin = 7 });
        o.Add(Marks.Under(2.2f));
        o.AddGlow(3, 0x8ADCFF, 1);
    }

    /// <summary>Wall of ice that moves along the ground.</summary>
    /// <param name="o">Object of the projectile.</param>
    /// <param name="size">Full width and height.</param>
    /// <param name="speed">Speed in units per second.</param>
    /// <param name="life">Seconds until it has melted.</param>
    public static void AddWave(SceneObject o, Vector2 size, float speed, float life)
    {
        o.Add(new FrostWall { Spike = Shots.IceSpike.Mesh, Size = size, Speed = speed, Life = life });
        o.AddGroundGlow(size.X * 0.8f, 0x70D0FF, 0.6f);
    }

    private static Particles Burst => new()
    {
        Emitters =
        [
            Shine(SpriteShape.Ring, 0xE0F8FF, 0x98DCFF, 0x60C0FF, 1.4f) with { Burst = 1, Layer = SpriteLayer.Ground, IsFlat = true, Additive = 0.6f, Life = 0.45f, Size = 1.5f, EndSize = 6 },
            Puff(SpriteShape.Mist, 0xD8F2FF, 0xB0E0FF, 0x78B0E0, 0.2f) with
            {
                Burst = 16, Offset = new(0, 0.8f, 0), StaysAbove = true, Ahead = 1.5f, Speed = 9, Drag = 3, Life = (0.8f, 1.6f), Size = 1.2f, EndSize = (2, 2.8f),
            },
            Chips with { Burst = 24, Layer = SpriteLayer.Spark, Additive = 0.4f, Intensity = 2.2f, StaysAbove = true, Speed = (8, 22), Drag = 1, Life = (0.4f, 0.8f), Size = 0.2f, EndSize = 0.1f },
        ],
        Flash = new Flash(Color.Rgb(0x70D0FF), 8, 1.1f, 0.4f),
        Stain = new Stain(4.7f, Color.Rgb(0x7498B0, 0.3f), Color.Rgb(0x406888), SpriteShape.Scorch),
        Duration = 0,
    };

    private static Emitter Chips => Puff(SpriteShape.Facet, 0xF0FDFF, 0xB8ECFF, 0x78C8F0) with { Additive = 0.1f, Intensity = 1.5f, Gravity = 26, Stretch = 0.035f };

    private static Emitter Glitter => Shine(SpriteShape.Flash, 0xF0FDFF, 0xA8E8FF, 0x80D0FF, 3) with { RatePerUnit = 0.45f, Radius = 0.5f, Life = 0.35f, Size = 0.26f, EndSize = 0.05f };

    private static Emitter Cold => Puff(SpriteShape.Mist, 0xD8F4FF, 0xA8DCFF, 0x80B8E8, 0.38f) with { RatePerUnit = 1.1f, Radius = 1, Speed = 1, Additive = 0.3f, Life = 0.9f, Size = 1, EndSize = 2.2f };
}
