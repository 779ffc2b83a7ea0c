/// <summary>Explosions of skills. Larger than those of turrets, with a wave of dust and a camera shake.</summary>
public static class StrikeBlasts
{
    public static Template Fire(float radius) => Template.Of($"effect/strike-blast-{radius}", o =>
    {
        o.Transform.LocalScale = new Vector3(radius / Blasts.Reach);
        o.Add(new Particles
        {
            Emitters = [Blasts.Blaze, Blasts.ShockRing, Dust, GroundFire, Column, Blasts.Fireball, Blasts.BrightFire, Blasts.Cloud with { Burst = 14, Life = (0.9f, 2) }, Blasts.Lumps, Blasts.Sparks, Blasts.Earth],
            Flash = new Flash(Color.Rgb(0xFF9A3C), 14, 3, 0.5f),
            Stain = Blasts.Scorch with { Size = 7 },
            Duration = 0.1f,
        });
        o.Add(new SoundWhenUsed { Sound = radius < 10 ? BlastSounds.Medium : BlastSounds.Large });
        o.Add(new ShakeWhenUsed { Duration = 0.1f + (0.02f * radius), Magnitude = 0.016f * radius });
    });

    /// <summary>Dust that spreads along the ground, beyond the fire.</summary>
    private static Emitter Dust => new Emitter
    {
        Burst = 26, Offset = new(0, 0.5f, 0), StaysAbove = true, Ahead = 2.5f, Speed = (16, 24), Drag = 2.8f, Gravity = 24, Life = (0.8f, 1.5f), Size = (0.8f, 1.3f), EndSize = (1.8f, 2.8f),
        Angle = (-0.5f, 0.5f), Spin = (-0.4f, 0.4f), Shape = SpriteShape.SmokeB,
    }.InGroundColor(0.7f);

    /// <summary>Fire that spreads outwards close to the ground.</summary>
    private static Emitter GroundFire => Blasts.Fireball with
    {
        Burst = 18, Ahead = 1.8f, Speed = (16, 24), Gravity = 14, Life = (0.4f, 0.7f), Size = (0.8f, 1.2f), EndSize = (1.6f, 2.3f),
    };

    /// <summary>Smoke and fire that rise in the centre.</summary>
    private static Emitter Column => Blasts.Fireball with
    {
        Burst = 8, Direction = Vector3.UnitY, Scatter = 0.25f, Speed = (10, 26), Drag = 2.4f, Life = (0.7f, 1.2f), Size = (1, 1.5f), EndSize = (2, 3.2f),
    };
}
