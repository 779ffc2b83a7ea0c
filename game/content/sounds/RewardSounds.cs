using Engine.Audio.Synthesis;

/// <summary>Sounds of the reward windows.</summary>
public static class RewardSounds
{
    private const double D5 = 587.33, A5 = 880, D6 = 1174.66;

    /// <summary>Small fanfare: two short notes and a long one, with a drum.</summary>
    public static AudioEvent Doubled { get; } = new Recipe("reward-doubled", 1.1, -14, t =>
    {
        Wave Horn(double hz, double length, double at) =>
            ((t.Tone(hz, Table.Bowed) + t.Tone(hz * 1.005, Table.Bowed) + t.Tone(hz * 0.5, Table.Round)).Low(2200).Hit(0.012, length, 0.35) * 0.4
            + t.Struck(Material.Key, hz, length, 0.0005) * 0.5).After(at);
        return Horn(D5, 0.12, 0) + Horn(A5, 0.12, 0.13) + Horn(D6, 0.6, 0.26) + (t.Thump(74, 0.3, 2) * 0.7).After(0.26);
    }) { IsTuned = true, Room = 0.25 };
}
