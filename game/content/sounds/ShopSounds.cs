using Engine.Audio.Synthesis;
using static Engine.Audio.Synthesis.Curve;

/// <summary>Sounds after buying, upgrading or equipping something.</summary>
public static class ShopSounds
{
    private const double D4 = 293.66, G4 = 392, A4 = 440, D5 = 587.33, G5 = 783.99, A5 = 880, D6 = 1174.66;

    /// <summary>Two coins on wood, and a rising fifth.</summary>
    public static AudioEvent Purchased { get; } = new Recipe("shop-purchased", 0.6, -16, t =>
    {
        Wave coins = t.Struck(Material.Disc, t.Near(2100), 0.12, 0.0002, 0.6) * 0.3 + (t.Struck(Material.Disc, t.Near(2600), 0.16, 0.0002, 0.6) * 0.3).After(0.06);
        Wave table = t.Struck(Material.Wood, t.Near(D4), 0.08, 0.001) + t.Thump(110, 0.08) * 0.5;
        return table + coins + Keys(t, 0.09, 0.08, D5, A5) * 0.8;
    }) { IsTuned = true, Room = 0.2 };

    /// <summary>Click of a ratchet, then three rising notes.</summary>
    public static AudioEvent Upgraded { get; } = new Recipe("shop-upgraded", 0.6, -16, t =>
        t.Struck(Material.Plank, t.Near(420), 0.04, 0.001) * 0.7 + t.Thump(120, 0.07) * 0.4 + Keys(t, 0.03, 0.07, D5, G5, A5)) { IsTuned = true, Room = 0.2 };

    /// <summary>Rising notes with heavy metal plates.</summary>
    public static AudioEvent MainBuildingUpgraded { get; } = new Recipe("shop-main-building-upgraded", 1.1, -14, t =>
    {
        Wave Plate(double at, double pitch) => (t.Struck(Material.Sheet, t.Near(pitch), 0.16, 0.0015) * 0.6 + t.Thump(t.Near(72), 0.2, 1.8)).After(at);
        return Plate(0, 180) + Plate(0.16, 220) * 0.8 + Keys(t, 0.2, 0.08, D4, A4, D5, A5) * 0.8;
    }) { IsTuned = true, Room = 0.25 };

    /// <summary>Rising notes as in <see cref="Upgraded"/>, but longer, with a warm background.</summary>
    public static AudioEvent Evolved { get; } = new Recipe("shop-evolved", 1.1, -14, t =>
    {
        Curve rise = Glide(D4, A4, 0.3, 0.1);
        Wave swell = (t.Tone(rise, Table.Bowed) + t.Tone(rise * 1.006, Table.Bowed) + t.Tone(rise * 0.5, Table.Round)).Low(Path(0, 400,  0.4, 2000,  1, 500)).Hit(0.15, 0.9, 0.3);
        return swell * 0.4 + Keys(t, 0.28, 0.07, D5, A5, D6) * 0.8 + (t.Thump(74, 0.3, 2) * 0.7).After(0.28);
    }) { IsTuned = true, Room = 0.25 };

    /// <summary>Two falling notes, and a part that is put down.</summary>
    public static AudioEvent Reset { get; } = new Recipe("shop-reset", 0.6, -16, t =>
        Keys(t, 0, 0.1, A4, D4) + (t.Struck(Material.Plank, t.Near(260), 0.06, 0.002) + t.Thump(98, 0.1) * 0.6).After(0.22)) { IsTuned = true, Room = 0.2 };

    /// <summary>Heavy part that locks into place.</summary>
    public static AudioEvent Equipped { get; } = new Recipe("shop-equipped", 0.4, -14, t =>
    {
        Wave slide = t.Gust(1400, 500, 0.09) * 0.6;
        Wave latch = t.Struck(Material.Bar, t.Near(G4), 0.14, 0.0008) * 0.5 + t.Struck(Material.Sheet, t.Near(196), 0.1, 0.0015) * 0.6 + t.Thump(t.Near(88), 0.12, 1.8);
        return slide + latch.After(0.07);
    }) { Room = 0.15 };

    /// <summary>Latch, and a part that slides out.</summary>
    public static AudioEvent Unequipped { get; } = new Recipe("shop-unequipped", 0.34, -16, t =>
        t.Struck(Material.Bar, t.Near(D4), 0.08, 0.001) * 0.5 + t.Struck(Material.Plank, t.Near(240), 0.05, 0.001) + (t.Gust(600, 1300, 0.12) * 0.7).After(0.03)) { Room = 0.15 };

    /// <summary>Machine that accelerates and rises by a fifth.</summary>
    public static AudioEvent Boosted { get; } = new Recipe("shop-boosted", 0.9, -15, t =>
    {
        Curve rise = Glide(146.83, 220, 0.4);
        Wave hum = (t.Tone(rise, Table.Bowed) + t.Tone(rise * 2.01, Table.Round) * 0.5).Low(Path(0, 300,  0.45, 1800,  0.9, 500)).Hit(0.1, 0.8, 0.25);
        return hum * 0.6 + Keys(t, 0.32, 0.06, A4, D5) * 0.6 + t.Thump(73, 0.16) * 0.6;
    }) { IsTuned = true, Room = 0.2 };

    private static Wave Keys(Take t, double start, double step, params ReadOnlySpan<double> notes)
    {
        Wave keys = t.Silence();
        for (int i = 0; i < notes.Length; i++)
            keys.Add(t.Struck(Material.Key, notes[i], 0.4, 0.0005).After(start + (i * step)));
        return keys;
    }
}
