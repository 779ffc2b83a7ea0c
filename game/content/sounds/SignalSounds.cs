using Engine.Audio.Synthesis;
using static Engine.Audio.Synthesis.Curve;

/// <summary>Signals of a battle. Short, with a soft attack, and on the notes D and A, which fit every chord of the music.</summary>
public static class SignalSounds
{
    private const double D4 = 293.66, A4 = 440, D5 = 587.33, A5 = 880;

    /// <summary>Two rising notes: an ability waits for its target.</summary>
    public static AudioEvent AimStarted { get; } = new Recipe("aim-started", 0.34, -19, t => t.Soft(A4, 0.2) + t.Soft(D5, 0.26).After(0.06)) { IsTuned = true, Variants = 1, IsImportant = true, Room = 0.2 };

    /// <summary>The same two notes falling.</summary>
    public static AudioEvent AimCancelled { get; } = new Recipe("aim-cancelled", 0.34, -21, t => t.Soft(D5, 0.16) * 0.8 + t.Soft(A4, 0.24).After(0.06)) { IsTuned = true, Variants = 1, IsImportant = true, Room = 0.2 };

    /// <summary>A skill or a squad can be used again. Higher than <see cref="BattleSounds.SkillReady"/>.</summary>
    public static AudioEvent ActionReady { get; } = new Recipe("action-ready", 0.6, -17, t =>
        t.Soft(D5, 0.45) + t.Soft(A5, 0.5).After(0.07) * 0.8) { IsTuned = true, Variants = 1, IsImportant = true, Room = 0.35, RoomSeconds = 0.9 };

    /// <summary>Distant horns: a new wave.</summary>
    public static AudioEvent WaveStarted { get; } = new Recipe("wave-started", 2.6, -14, t =>
        t.Notes(Instruments.Horns, "D3@0.02:0.34 A3@0.40:1.3 D3@0.42:1.28", 0.6).Low(1800)) { IsTuned = true, Variants = 1, Room = 0.5, RoomSeconds = 1.8 };

    /// <summary>Two calls of a muted siren: the command centre is about to fall.</summary>
    public static AudioEvent LowHealth { get; } = new Recipe("low-health", 1.5, -10, t =>
    {
        Wave Call() => (t.Tone(Path(0, A4,  0.16, A4,  0.24, D4,  0.6, D4), Table.Bowed) + t.Tone(Path(0, A4 / 2,  0.16, A4 / 2,  0.24, D4 / 2,  0.6, D4 / 2), Table.Bowed) * 0.8)
            .Low(1700).Shape(Path(0, 0,  0.03, 1,  0.4, 0.8,  0.56, 0));
        return Call() + Call().After(0.62) * 0.85;
    }) { IsTuned = true, Variants = 1, IsImportant = true, Room = 0.25, RoomSeconds = 0.8 };

    /// <summary>Skin that stretches, with a rising gurgle: a living bomb is about to burst.</summary>
    public static AudioEvent BombSwelling { get; } = new Recipe("bomb-swelling", 0.5, -15, t =>
    {
        Wave skin = t.Throat(Path(0, t.Near(73, 0.05),  0.45, t.Near(147, 0.05)), 0.5, 0.5).Mouth(Path(0, 300,  0.45, 900), 1100, 2200, 3).Drive(1.8).Low(2600);
        return (skin + t.Bubbles(Path(0, 30,  0.45, 140), 200, 900) * 0.5).Shape(Path(0, 0.2,  0.35, 1,  0.5, 0));
    }) { Room = 0.1 };

    private static Wave Soft(this Take t, double hz, double fade) => t.Struck(Material.Key, hz, fade, 0.0018).Hit(0.004, 3) + t.Tone(hz, Table.Round).Hit(0.008, fade) * 0.4;
}
