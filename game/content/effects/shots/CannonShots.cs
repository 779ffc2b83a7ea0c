using static ShotKit;

/// <summary>Black ball with a thin grey trail. Its muzzle flash is <see cref="Muzzles.Cannon"/>, its explosion <see cref="Blasts.Fire"/>.</summary>
public static class CannonShots
{
    public static void AddShell(SceneObject o)
    {
        o.AddSolid(Shots.Ball, 0.95f);
        o.AddGlow(1.5f, 0xFF7A2A, 1.2f, -0.9f);
        o.AddTail(Puff(SpriteShape.SmokeA, 0xB8B0C0, 0x9890A8, 0x605870, 0.5f) with
        {
            RatePerUnit = 2, Offset = new(0, 0, -1), Speed = 1, Life = 0.3f, Size = 0.32f, EndSize = 0.65f,
        });
    }

    /// <summary>Red-hot ball of the skill.</summary>
    public static void AddHotBall(SceneObject o)
    {
        o.AddSolid(Shots.Ball, 1.9f);
        o.AddStreak(-9, 1.2f, 2.2f, new Brush { Shape = SpriteShape.Spark, Bright = Color.Rgb(0xFFB060, 0.6f), Dark = Color.Rgb(0xFF6A20), Intensity = 2 });
        o.AddGlow(2.6f, 0xFF7A2A, 1.2f);
        o.AddTail(Puff(SpriteShape.SmokeA, 0xC0A8A0, 0x9890A8, 0x504050, 0.7f) with
        {
            RatePerUnit = 0.7f, Offset = new(0, 0, -1.5f), Speed = 2, Life = 0.5f, Size = 0.8f, EndSize = 1.6f,
        });
    }
}
