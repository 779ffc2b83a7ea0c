using Engine.Audio.Synthesis;
using static Engine.Audio.Synthesis.Curve;

/// <summary>Sounds of explosions. The normal ones differ in size, the others in their debris.</summary>
public static class BlastSounds
{
    public static AudioEvent Small { get; } = new Recipe("blast-s", 0.9, -11, t => t.Blast(1)) { Room = 0.2, RoomSeconds = 0.8 };

    public static AudioEvent Medium { get; } = new Recipe("blast-m", 1.5, -7, t => t.Blast(1.7)) { Room = 0.25, RoomSeconds = 1.3 };

    public static AudioEvent Large { get; } = new Recipe("blast-l", 2.6, -5, t => t.Blast(2.8) + t.Blast(1.2).After(0.09) * 0.5) { Room = 0.3, RoomSeconds = 2 };

    /// <summary>Breaking glass.</summary>
    public static AudioEvent Frost { get; } = new Recipe("blast-frost", 1.1, -11, t =>
    {
        Wave panes = t.Silence();
        for (int i = 0; i < 7; i++)
            panes.Add(t.Struck(Material.Glass, t.Range(480, 1500), t.Range(0.12, 0.4), 0.0003, 0.6).After(t.Range(0, 0.16)), 0, (float)t.Range(0.3, 0.7));
        return panes * 0.5 + t.Crackle(Fall(2200, 30, 0.12), 800, 4800, 0.006) + t.Gust(6000, 900, 0.5, 0.004).High(300) * 1.1 + t.Thump(t.Near(88), 0.2, 2.6) * 1.2;
    }) { Room = 0.3, RoomSeconds = 1.1 };

    /// <summary>Lightning in all directions.</summary>
    public static AudioEvent Shock { get; } = new Recipe("blast-shock", 0.9, -10, t =>
    {
        Wave ring = t.Throat(Fall(150, 62, 0.15), 0.9, 1.2).Band(Fall(1800, 600, 0.15), 0.6).Hit(0.001, 0.6, 0.04);
        return (ring * 1.2 + t.Crackle(Fall(3600, 90, 0.12), 500, 4200, 0.003) * 1.2 + t.Gust(5200, 500, 0.35) + t.Thump(t.Near(62), 0.3, 2.8, 0.02)).Drive(2).Low(4800);
    }) { Room = 0.25, RoomSeconds = 0.9 };

    /// <summary>A large splash, then hissing.</summary>
    public static AudioEvent Acid { get; } = new Recipe("blast-acid", 0.9, -12, t =>
    {
        Wave splash = t.Noise().Band(Fall(1900, 420, 0.1), 0.6).Hit(0.003, 0.4, 0.02) * 1.6 + t.Thump(t.Near(115), 0.1, 2) * 0.8;
        Wave hiss = t.Noise().Band(2300, 0.8).Shape(Path(0, 0,  0.2, 0.5,  0.85, 0)).Flutter(18, 0.6, t.Seed());
        return splash + t.Bubbles(Path(0, 260,  0.2, 120,  0.85, 10), 180, 900) * 0.6 + hiss * 0.35;
    }) { Room = 0.18 };

    /// <summary>Low and slow, with hissing at the end.</summary>
    public static AudioEvent Lava { get; } = new Recipe("blast-lava", 1.5, -9, t =>
    {
        Wave lump = t.Thump(t.Near(48), 0.5, 2.2, 0.04) + t.Rumble(62, 0.9) + t.Throat(Fall(80, 38, 0.2), 0.9, 1.2).Low(650).Hit(0.005, 0.7) * 0.7;
        Wave sizzle = t.Noise().Band(2000, 0.6).Shape(Path(0, 0,  0.12, 0.6,  1.4, 0)).Flutter(16, 0.6, t.Seed()) + t.Crackle(Path(0, 300,  1.4, 20), 600, 2600, 0.006) * 0.8;
        return (lump + t.Gust(3000, 260, 0.6, 0.006) * 1.6).Drive(2.2) + sizzle * 0.35;
    }) { Room = 0.22, RoomSeconds = 0.9 };
}
