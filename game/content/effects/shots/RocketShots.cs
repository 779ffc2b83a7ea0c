using static ShotKit;

/// <summary>Red rockets on curved trails of white smoke. Their explosion is <see cref="Blasts.Fire"/>.</summary>
public static class RocketShots
{
    internal static readonly Brush Flame = new() { Shape = SpriteShape.Spark, Bright = Color.Rgb(0xFFF0B0), Dark = Color.Rgb(0xFF7A20), Intensity = 4 };

    /// <summary>Flame in front, and smoke from the back of the tube.</summary>
    public static Template Muzzle => Moment("effect/muzzle-rocket", new Flash(Color.Rgb(0x70B0FF), 6, 1.5f, 0.09f),
        [
            .. Muzzles.Flame(0x4090FF, 1.1f),
            Muzzles.Smoke(0xF0ECF2, 0x9088A0) with { Burst = 4, Offset = new(0, 0, -3.4f), Direction = -Vector3.UnitZ, Scatter = 0.6f, Speed = (6, 18), Life = (0.3f, 0.6f), EndSize = (1.1f, 1.8f) },
        ]);

    /// <summary>Splitting of a rocket in the air: a flash, white smoke and fragments.</summary>
    public static Template Split => Moment("effect/rocket-split", new Flash(Color.Rgb(0xFF7040), 10, 1.2f, 0.15f),
        Shine(SpriteShape.Flash, 0xFFF0C0, 0xFF9A50, 0xFF7040, 4) with { Burst = 1, Life = 0.14f, Size = 3.2f, EndSize = 1.5f },
        Muzzles.Smoke(0xF0ECF2, 0x9088A0) with { Burst = 10, Direction = default, Speed = (5, 11), EndSize = (1.2f, 1.9f) },
        Puff(SpriteShape.Shard, 0xF05040, 0xE8382C, 0x802018) with { Burst = 6, Speed = (6, 13), Gravity = 30, Life = 0.8f, Size = 0.35f, Spin = (-12, 12) });

    public static void AddRocket(SceneObject o) => Add(o, 1);

    /// <summary>Small rocket, one of several from a skill's rocket.</summary>
    public static void AddSmallRocket(SceneObject o) => Add(o, 0.65f);

    private static void Add(SceneObject o, float size)
    {
        o.AddSolid(Shots.FlyingRocket, size);
        o.AddStreak(-4.4f * size, -1.2f * size, 0.75f * size, Flame);
        o.AddGlow(1.8f * size, 0xFF8A30, 1.8f, -1.8f * size);
        o.AddTail(Puff(SpriteShape.SmokeA, 0xF2EEF4, 0xC4BCD0, 0x9088A0, 0.7f) with
        {
            RatePerUnit = 2.6f, Offset = new(0, 0, -2.2f * size), Radius = 0.15f, Direction = -Vector3.UnitZ, Speed = 3, Life = 0.2f + (0.55f * size), Size = 0.4f * size, EndSize = size,
        });
    }
}
