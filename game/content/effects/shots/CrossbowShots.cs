using static ShotKit;

/// <summary>A bolt on a thin white thread.</summary>
public static class CrossbowShots
{
    private static readonly Brush s_thread = new() { Bright = Color.Rgb(0xFFFFFF, 0.75f), Dark = Color.Rgb(0xE8ECFF), Intensity = 1.6f };

    /// <summary>No fire: the air gives way, and the string snaps forward.</summary>
    public static Template Muzzle => Moment("effect/muzzle-crossbow", null,
        Shine(SpriteShape.Ring, 0xFFFFFF, 0xE8F0FF, 0xD0D8F0, 1.6f) with { Burst = 1, Offset = new(0, 0, -1), Direction = Vector3.UnitZ, Speed = 2, Life = 0.16f, Size = 0.5f, EndSize = 1.8f },
        String(1), String(-1));

    public static Template Hit => Moment("effect/bolt-hit", null,
        Shine(SpriteShape.Ring, 0xFFFFFF, 0xE0E8FF, 0xC8D0F0, 1.4f) with { Burst = 1, Additive = 0.8f, Life = 0.14f, Size = 0.3f, EndSize = 1.4f });

    public static void AddBolt(SceneObject o)
    {
        o.AddSolid(Shots.Bolt, 1.15f);
        o.Add(new Trail { Brush = s_thread, Width = 0.3f, Life = 0.12f });
    }

    /// <summary>Its tip glows: it sticks, and bursts.</summary>
    public static void AddBarbedBolt(SceneObject o)
    {
        AddBolt(o);
        o.AddGlow(1, 0xFFB050, 2, 1.5f);
    }

    private static Emitter String(int side) => Shine(SpriteShape.Spark, 0xFFFFFF, 0xFFFFFF, 0xE0E8FF, 2.5f) with
    {
        Burst = 1, Offset = new(side * 2, 0, -2), Direction = new(side * -0.6f, 0, 1), Speed = 18, Life = 0.12f, Size = 0.12f, EndSize = 0.05f, Stretch = 0.05f,
    };
}
