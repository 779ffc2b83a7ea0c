using Engine.Audio.Synthesis;
using static Engine.Audio.Synthesis.Curve;

/// <summary>Sounds of the town scene.</summary>
public static class TownSounds
{
    /// <summary>Soft rising rush of air with a quiet knock at the end.</summary>
    public static AudioEvent ZoomIn { get; } = new Recipe("town-zoom-in", 0.34, -19, t =>
        t.Noise().Band(Glide(420, 1150, 0.22), 0.9).Hit(0.09, 0.2) + (t.Struck(Material.Wood, t.Near(293.66), 0.08, 0.002) * 0.3).After(0.2)) { Room = 0.1 };

    /// <summary>Soft falling rush of air.</summary>
    public static AudioEvent ZoomOut { get; } = new Recipe("town-zoom-out", 0.32, -20, t =>
        t.Noise().Band(Glide(1050, 380, 0.24), 0.9).Hit(0.05, 0.24)) { Room = 0.1 };
}
