using Engine.Audio.Synthesis;
using static Engine.Audio.Synthesis.Curve;

/// <summary>Click sounds of extension slots.</summary>
public static class ExtensionSounds
{
    /// <summary>Knock on hollow sheet metal.</summary>
    public static AudioEvent EmptySlot { get; } = new Recipe("extension-slot-empty", 0.24, -16, t =>
        (t.Struck(Material.Sheet, t.Near(196), 0.14, 0.0012) + t.Thump(t.Near(98), 0.09, 1.6) * 0.5 + t.Struck(Material.Sheet, t.Near(880), 0.08, 0.0006) * 1.6).Low(3000)) { Room = 0.15 };

    /// <summary>Latch, then a hum.</summary>
    public static AudioEvent EquippedSlot { get; } = new Recipe("extension-slot-equipped", 0.5, -15, t =>
    {
        Wave latch = t.Struck(Material.Bar, t.Near(440), 0.12, 0.0008) * 0.6 + t.Struck(Material.Plank, t.Near(260), 0.05, 0.001) + t.Snap(1500, 0.02) * 0.3;
        Wave hum = (t.Tone(Glide(146.83, 220, 0.16), Table.Bowed) + t.Tone(Glide(73.4, 110, 0.16), Table.Round)).Low(900).Hit(0.05, 0.34);
        return latch + hum.After(0.05) * 0.5;
    }) { Room = 0.2 };
}
