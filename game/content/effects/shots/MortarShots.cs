using static ShotKit;

/// <summary>A bomb that flies high above its shadow, and throws up a column of earth.</summary>
public static class MortarShots
{
    public static Template Muzzle => Moment("effect/muzzle-mortar", new Flash(Color.Rgb(0xFFC070), 6, 1.4f, 0.12f),
        Shine(SpriteShape.Flash, 0xFFE8B0, 0xFFC070, 0xFF9030, 4) with { Burst = 1, Additive = 0.8f, Offset = new(0, 0, 1), Life = 0.08f, Size = 1.9f, EndSize = 1.4f },
        Puff(SpriteShape.SmokeB, 0xE4DCC8, 0xC0B8B0, 0x857C68, 0.85f) with
        {
            Burst = 10, Direction = Vector3.UnitZ, Scatter = 1.3f, Speed = (6, 8), Drag = 4, Gravity = -1, Life = (0.7f, 1.2f), Size = 0.5f, EndSize = 1.3f,
        });

    /// <summary>Together with <see cref="Blasts.Explosion"/>, of which it makes a shell's.</summary>
    public static Template Column => Moment("effect/earth-column", null, Puff(SpriteShape.SmokeB, 0xB8A890, 0xB8A890, 0x54483C, 0.9f) with
    {
        Burst = 14, Radius = 0.8f, Direction = Vector3.UnitY, Scatter = 0.12f, StaysAbove = true, Speed = (5, 17), Drag = 1.5f, Gravity = 16,
        Life = (0.7f, 1.3f), Size = 0.7f, EndSize = (0.9f, 1.4f),
    });

    public static void AddBomb(SceneObject o) => Add(o, 1.3f, 0.9f);

    /// <summary>One of several that the large one splits into.</summary>
    public static void AddSmallBomb(SceneObject o) => Add(o, 0.85f, 0.4f);

    private static void Add(SceneObject o, float size, float smoke)
    {
        o.AddSolid(Shots.Bomb, size);
        o.Add(Marks.Under(size * 2));
        o.AddTail(Puff(SpriteShape.SmokeB, 0xE4DCCC, 0xB8B0B8, 0x8A8070, 0.75f) with
        {
            RatePerUnit = 1.6f, Offset = new(0, 0, -1.9f * size), Speed = 0.5f, Life = smoke, Size = 0.36f, EndSize = 1.1f,
        });
    }
}
