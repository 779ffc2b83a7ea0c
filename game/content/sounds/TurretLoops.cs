using Engine.Audio.Synthesis;

/// <summary>Looped sounds. None has a rhythm, so that the start of the loop is inaudible.</summary>
/// <remarks>
/// The length of the loop leaves a quarter of a cycle of each tone. Where end and start are blended, the tones then neither
/// cancel each other nor add up.
/// </remarks>
public static class TurretLoops
{
    /// <summary>Roar of a flame.</summary>
    public static AudioEvent Flame { get; } = new Recipe("flame-loop", 2.4, -19, t => t.Fire(330, 1)) { IsLoop = true };

    /// <summary>Deep roar of a furnace.</summary>
    public static AudioEvent FlameSkill { get; } = new Recipe("flame-skill-loop", 2.8, -15, t =>
        (t.Fire(240, 0.8) + t.Rumbling(95) * 1.2).Drive(1.8)) { IsLoop = true };

    /// <summary>Electric hum with sparks.</summary>
    public static AudioEvent Tesla { get; } = new Recipe("tesla-loop", 2, -18, t =>
    {
        Wave hum = (t.Tone(100.125, Table.Saw) + t.Tone(203.125, Table.Square) * 0.4).Low(new Curve(_ => 900).Wander(6, 0.4, t.Seed())).Flutter(13, 0.5, t.Seed());
        return hum * 0.5 + t.Crackle(new Curve(_ => 70).Wander(3, 0.9, t.Seed()), 800, 3200, 0.003) * 0.6;
    }) { IsLoop = true };

    /// <summary>Continuous beam.</summary>
    public static AudioEvent Plasma { get; } = new Recipe("plasma-loop", 2, -15, t =>
    {
        Wave beam = t.Tone(146.875, Table.Growl) + t.Tone(150.125, Table.Growl) + t.Tone(220.125, Table.Round) * 0.7 + t.Tone(73.625, Table.Round) * 0.8;
        return beam.Low(new Curve(_ => 1300).Wander(7, 0.35, t.Seed())).Flutter(17, 0.25, t.Seed()) + t.Noise().Band(1900, 1.2).Flutter(20, 0.6, t.Seed()) * 0.5;
    }) { IsLoop = true };

    /// <summary>Liquid under high pressure.</summary>
    public static AudioEvent Spray { get; } = new Recipe("spray-loop", 2.2, -17, t =>
        t.Noise().Band(new Curve(_ => 1350).Wander(6, 0.25, t.Seed()), 0.8).Flutter(11, 0.4, t.Seed()) + t.Bubbles(95, 220, 900) * 0.35 + t.Rumbling(210) * 0.4) { IsLoop = true };

    /// <summary>Rocket engine. Several can play at once.</summary>
    public static AudioEvent Rocket { get; } = new Recipe("rocket-flight", 1.8, -21, t =>
        t.Noise().Band(new Curve(_ => 620).Wander(8, 0.25, t.Seed()), 0.7).Flutter(15, 0.4, t.Seed()) + t.Rumbling(170) * 0.8) { IsLoop = true };

    /// <summary>Whistle of a shell, far above.</summary>
    public static AudioEvent ShellWhistle { get; } = new Recipe("shell-whistle", 1.8, -23, t =>
        t.Noise().Band(new Curve(_ => 880).Wander(4, 0.05, t.Seed()), 14).Flutter(7, 0.35, t.Seed()) * 2.4
        + t.Noise().Band(1700, 1).Flutter(9, 0.4, t.Seed()) * 0.25) { IsLoop = true };

    /// <summary>Flapping fire of a flying lump.</summary>
    public static AudioEvent Lump { get; } = new Recipe("lump-flight", 1.8, -23, t => t.Fire(260, 0.5).Flutter(12, 0.4, t.Seed())) { IsLoop = true };

    /// <summary>Irregular fire noise.</summary>
    internal static Wave Fire(this Take t, double hz, double hiss)
    {
        Wave roar = t.Noise().Band(new Curve(_ => (float)hz).Wander(5, 0.35, t.Seed()), 0.5).Flutter(9, 0.35, t.Seed());
        Wave breath = t.Noise().Band(1700, 0.7).Flutter(14, 0.6, t.Seed());
        return roar * 1.4 + t.DeepNoise().Low(160) * 0.9 + breath * (0.35 * hiss) + t.Crackle(26, 500, 2200, 0.006) * 0.5;
    }

    private static Wave Rumbling(this Take t, double hz) => t.DeepNoise().Low(hz).Flutter(6, 0.4, t.Seed());
}
