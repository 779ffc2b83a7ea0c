using Engine.Audio.Synthesis;

/// <summary>Sounds of the wave rewards window.</summary>
public static class TrackSounds
{
    private const double D5 = 587.33, A5 = 880;

    /// <summary>Tick and a short bright note.</summary>
    public static AudioEvent Open { get; } = new Recipe("track-open", 0.22, -17, t =>
        t.Struck(Material.Wood, D5, 0.05, 0.0006) + (t.Struck(Material.Key, A5, 0.18, 0.0005) * 0.6).After(0.02)) { IsTuned = true };

    /// <summary>A padlock springs open: a click of metal and two rising notes.</summary>
    public static AudioEvent Unlocked { get; } = new Recipe("track-unlocked", 0.5, -16, t =>
        (t.Struck(Material.Sheet, t.Near(980), 0.06, 0.001) * 0.7) + t.Struck(Material.Key, D5, 0.25, 0.0005).After(0.05) + t.Struck(Material.Key, A5, 0.35, 0.0005).After(0.13)) { IsTuned = true };

    /// <summary>Shaken padlock: two dull clicks of metal.</summary>
    public static AudioEvent Locked { get; } = new Recipe("track-locked", 0.18, -17, t =>
    {
        Wave Click(double hz) => (t.Struck(Material.Sheet, t.Near(hz), 0.05, 0.001) * 0.6) + t.Struck(Material.Plank, t.Near(240), 0.05, 0.002);
        return Click(760) + (Click(640) * 0.8).After(0.07);
    });
}
