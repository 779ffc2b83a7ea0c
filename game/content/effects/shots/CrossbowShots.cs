using static ShotKit;

/// <summary>Bolts with a thin white trail.</summary>
public static class CrossbowShots
{
    private const uint Warm = 0xFFC060;

    private static readonly Brush
        s_thread = new() { Bright = Color.Rgb(0xFFFFFF, 0.75f), Dark = Color.Rgb(0xE8ECFF), Intensity = 1.6f },
        s_wake = new() { Bright = Color.Rgb(0xFFF4DC, 0.8f), Dark = Color.Rgb(Warm), Intensity = 2.6f };

    /// <summary>Burst of air without fire.</summary>
    public static Template Muzzle => Moment("effect/muzzle-crossbow", null,
        Shine(SpriteShape.Ring, 0xFFFFFF, 0xE8F0FF, 0xD0D8F0, 1.6f) with { Burst = 1, Offset = new(0, 0, -1), Direction = Vector3.UnitZ, Speed = 2, Life = 0.16f, Size = 0.5f, EndSize = 1.8f },
        String(1), String(-1));

    /// <summary>Larger burst of air for a skill.</summary>
    public static Template Release => Moment("effect/crossbow-release", new Flash(Color.Rgb(Warm), 11, 1.8f, 0.2f),
        Shine(SpriteShape.Ring, 0xFFFFFF, Warm, Warm, 2.2f) with { Burst = 1, Direction = Vector3.UnitZ, Speed = 10, Life = 0.22f, Size = 0.8f, EndSize = 3.6f },
        Shine(SpriteShape.Flash, 0xFFFFFF, 0xFFE0A0, Warm, 3.5f) with { Burst = 1, Offset = new(0, 0, 1), Life = 0.18f, Size = 3.2f, EndSize = 1.6f },
        Sparks with { Burst = 14, Direction = Vector3.UnitZ, Scatter = 0.35f, Speed = (25, 60) },
        String(1), String(-1));

    /// <summary>Sparks while a fan of bolts is fired.</summary>
    public static Template Fanning => Template.Of("effect/crossbow-fanning", o => o.AddTail(
        Sparks with { Rate = 60, Direction = Vector3.UnitZ, Scatter = 0.5f, Speed = (10, 28) },
        Shine(SpriteShape.Glow, Warm, Warm, Warm, 1.6f) with { Rate = 20, Life = 0.14f, Size = 1.6f, EndSize = 1 }));

    public static Template Charge => Template.Of("effect/crossbow-charge", o => o.AddTail(Gathering(0xFFF4DC, Warm)));

    public static Template Hit => Wound("effect/bolt-hit", null,
        Shine(SpriteShape.Ring, 0xFFFFFF, 0xE0E8FF, 0xC8D0F0, 1.6f) with { Burst = 1, Additive = 0.8f, Life = 0.16f, Size = 0.3f, EndSize = 1.7f },
        Puff(SpriteShape.Shard, 0xE0B080, 0xB0703A, 0x6A4020) with
        {
            Burst = 5, Direction = Vector3.UnitZ, Scatter = 0.9f, Speed = (6, 15), Gravity = 30, Life = (0.25f, 0.45f), Size = (0.14f, 0.26f), Spin = (-14, 14),
        });

    /// <summary>Hit of the large bolt or the beam.</summary>
    public static Template HotHit => Wound("effect/hot-bolt-hit", new Flash(Color.Rgb(Warm), 7, 1.5f, 0.16f),
        Shine(SpriteShape.Ring, 0xFFFFFF, Warm, Warm, 2) with { Burst = 1, Life = 0.22f, Size = 0.5f, EndSize = 2.8f },
        Shine(SpriteShape.Flash, 0xFFFFFF, 0xFFE0A0, Warm, 3) with { Burst = 1, Life = 0.1f, Size = 1.4f, EndSize = 2 },
        Sparks with { Burst = 10, Speed = (10, 26), Gravity = 20 });

    private static Emitter Sparks => Shine(SpriteShape.Spark, 0xFFF4DC, Warm, Warm, 3.5f) with { Drag = 4, Life = (0.15f, 0.4f), Size = (0.1f, 0.18f), EndSize = 0.04f, Stretch = 0.035f };

    public static void AddBolt(SceneObject o)
    {
        o.AddSolid(Shots.Bolt, 1.15f);
        o.Add(new Trail { Brush = s_thread, Width = 0.3f, Life = 0.12f });
    }

    /// <summary>Bolt with a glowing tip, which sticks and explodes.</summary>
    public static void AddBarbedBolt(SceneObject o)
    {
        AddBolt(o);
        o.AddGlow(1, 0xFFB050, 2, 1.5f);
    }

    /// <summary>Bolt with pale blue feathers, which mark the slowed enemy.</summary>
    public static void AddSlowingBolt(SceneObject o)
    {
        AddBolt(o);
        o.AddGlow(0.9f, 0x80D0FF, 1.8f, -1.5f);
    }

    /// <summary>Bolt of twice the length, with a wide trail.</summary>
    public static void AddGreatBolt(SceneObject o)
    {
        o.AddSolid(Shots.Bolt, 2.3f);
        o.AddGlow(2, Warm, 1.8f, 3.4f);
        o.Add(new Trail { Brush = s_wake, Width = 1.5f, Life = 0.3f });
        o.AddTail(Sparks with { RatePerUnit = 2.5f, Direction = Vector3.UnitZ, Scatter = 0.6f, Speed = (14, 34), Life = (0.25f, 0.55f), Size = (0.16f, 0.28f) });
    }

    /// <summary>Hit effect that also has the blood and the sound of every hit on a unit.</summary>
    private static Template Wound(string id, Flash? flash, params Emitter[] emitters) => Template.Of(id, o =>
    {
        o.Add(new Particles { Emitters = [.. emitters, Impacts.Drops], Flash = flash, Duration = 0 });
        o.Add(new SoundWhenUsed { Sound = BattleSounds.HitFlesh });
    });

    private static Emitter String(int side) => Shine(SpriteShape.Spark, 0xFFFFFF, 0xFFFFFF, 0xE0E8FF, 2.5f) with
    {
        Burst = 1, Offset = new(side * 2, 0, -2), Direction = new(side * -0.6f, 0, 1), Speed = 18, Life = 0.12f, Size = 0.12f, EndSize = 0.05f, Stretch = 0.05f,
    };
}
