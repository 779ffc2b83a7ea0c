using static ShotKit;

/// <summary>Bombs in a high arc, with a shadow on the ground and explosions that throw up earth.</summary>
public static class MortarShots
{
    private static readonly Brush s_shadow = Marks.Contact with { Bright = Color.Rgb(0x120C24, 0.85f) };

    public static Template Muzzle => Moment("effect/muzzle-mortar", new Flash(Color.Rgb(0xFFC070), 6, 1.4f, 0.12f),
        Shine(SpriteShape.Flash, 0xFFE8B0, 0xFFC070, 0xFF9030, 4) with { Burst = 1, Additive = 0.8f, Offset = new(0, 0, 1), Life = 0.08f, Size = 1.9f, EndSize = 1.4f },
        Puff(SpriteShape.SmokeB, 0xE4DCC8, 0xC0B8B0, 0x857C68, 0.85f) with
        {
            Burst = 10, Direction = Vector3.UnitZ, Scatter = 1.3f, Speed = (6, 8), Drag = 4, Gravity = -1, Life = (0.7f, 1.2f), Size = 0.5f, EndSize = 1.3f,
        });

    /// <summary>Splitting of the skill's bomb, high above the target.</summary>
    public static Template Split => Moment("effect/mortar-split", null,
        Shine(SpriteShape.Flash, 0xFFE8B0, 0xFFC070, 0xFF9030, 4) with { Burst = 1, Life = 0.14f, Size = 4, EndSize = 3 },
        Puff(SpriteShape.SmokeB, 0xE4DCC8, 0xC0B8B0, 0x857C68, 0.85f) with { Burst = 12, Speed = (6, 11), Drag = 4, Life = (0.7f, 1.3f), Size = 0.8f, EndSize = 2 },
        Blasts.Sparks with { Burst = 16, StaysAbove = false });

    private static Emitter Column => Puff(SpriteShape.SmokeB, 0xB8A890, 0xB8A890, 0x54483C, 0.9f) with
    {
        Burst = 24, Radius = 1.1f, Direction = Vector3.UnitY, Scatter = 0.13f, StaysAbove = true, Speed = (20, 75), Drag = 3, Gravity = 24,
        Life = (0.8f, 1.4f), Size = 1.1f, EndSize = (1.5f, 2.3f),
    };

    /// <summary>Short flat fire and a column of earth.</summary>
    public static Template Blast(float radius) => Burst($"effect/mortar-blast-{radius}", radius,
        [
            Blasts.Blaze, Blasts.ShockRing, Blasts.Fireball with { Speed = (10, 22), Life = (0.4f, 0.7f) }, Blasts.BrightFire, Column,
            Dust, Blasts.Sparks with { Burst = 20 }, Blasts.Earth with { Burst = 20, Direction = new(0, 1.4f, 0), Speed = (16, 30) },
        ]);

    /// <summary>Explosions of eight small bombs in a ring.</summary>
    public static Template RingBlast(float radius) => Burst($"effect/mortar-ring-blast-{radius}", radius,
        [Blasts.Blaze, Blasts.ShockRing, Dust, Blasts.Sparks, Blasts.Earth, .. Enumerable.Range(0, 8).SelectMany(Bomblet)]);

    /// <summary>Marks the radius of the coming explosions below a falling ring.</summary>
    public static Mark LandingMark(float radius) => new()
    {
        Brush = new Brush { Shape = SpriteShape.Ring, Layer = SpriteLayer.Ground, Additive = 0.8f, Bright = Color.Rgb(0xFFB040, 0.3f), Dark = Color.Rgb(0xFF8020) },
        Size = new Vector2(radius / 0.86f),         // the ring in the picture is smaller than the picture
        Facing = MarkFacing.Ground,
    };

    public static void AddBomb(SceneObject o) => Add(o, 1.3f, 0.9f);

    /// <summary>Bomb of the skill.</summary>
    public static void AddLargeBomb(SceneObject o) => Add(o, 2, 1.3f);

    /// <summary>Small bomb, one of several from the skill's bomb.</summary>
    public static void AddSmallBomb(SceneObject o) => Add(o, 0.85f, 0.25f);

    /// <summary>Dust that spreads along the ground.</summary>
    private static Emitter Dust => new Emitter
    {
        Shape = SpriteShape.SmokeA, Burst = 14, Disc = 6, Direction = Vector3.UnitY, Scatter = 1, StaysAbove = true, Speed = (2, 5), Drag = 2, Life = (0.8f, 1.6f), Size = 0.9f, EndSize = (1.8f, 2.6f), FadeIn = 0.2f,
    }.InGroundColor(0.7f);

    private static Emitter[] Bomblet(int index)
    {
        (float sin, float cos) = MathF.SinCos(index * MathF.Tau / 8);
        Vector3 position = new Vector3(sin, 0, cos) * (Blasts.Reach / 2);
        float late = index * 3 % 8 * 0.012f;
        return
        [
            Blasts.Fireball with { Offset = position, Delay = late, Burst = 7, Speed = (5, 11), Life = (0.5f, 0.85f), Size = 1, EndSize = (1.5f, 2.2f) },
            Blasts.BrightFire with { Offset = position.WithY(0.7f), Delay = late, Burst = 3, Speed = (4, 8), Size = 0.9f, EndSize = 1.4f },
            Column with { Offset = position, Delay = late, Burst = 8, Radius = 0.3f, Speed = (16, 50), Size = 0.6f, EndSize = (0.8f, 1.3f) },
        ];
    }

    private static Template Burst(string id, float radius, Emitter[] emitters) => Template.Of(id, o =>
    {
        o.Transform.LocalScale = new Vector3(radius / Blasts.Reach);
        o.Add(new Particles { Emitters = emitters, Flash = new Flash(Color.Rgb(0xFF9A3C), 12, 2.4f, 0.4f), Stain = Blasts.Scorch, Duration = 0.12f });
    });

    private static void Add(SceneObject o, float size, float smoke)
    {
        o.AddSolid(Shots.Bomb, size);
        o.Add(Marks.Under(size * 1.7f)).Brush = s_shadow;
        o.AddTail(Puff(SpriteShape.SmokeB, 0xE4DCCC, 0xB8B0B8, 0x8A8070, 0.75f) with
        {
            RatePerUnit = 1.6f, Offset = new(0, 0, -1.9f * size), Speed = 0.5f, Life = smoke, Size = 0.28f * size, EndSize = 0.85f * size,
        });
    }
}
