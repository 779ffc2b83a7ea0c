using Engine.Audio.Synthesis;
using static Engine.Audio.Synthesis.Curve;

/// <summary>Sounds of the town's buildings.</summary>
public static class BuildingSounds
{
    private const double D3 = 146.83, A3 = 220, D4 = 293.66, G4 = 392, A4 = 440, D5 = 587.33, A5 = 880;

    /// <summary>Heavy impact of steel and stone.</summary>
    public static AudioEvent Landed { get; } = new Recipe("building-landed", 1.4, -10, t =>
    {
        Wave impact = t.Thump(52, 0.5, 2.4, 0.04) * 1.2 + t.Rumble(64, 0.7) + t.Struck(Material.Concrete, t.Near(98), 0.2, 0.003) * 0.6 + t.Gust(2200, 260, 0.5, 0.006) * 1.3;
        return impact.Drive(1.8) + t.Crackle(Path(0, 0,  0.2, 60,  1, 0), 200, 1500, 0.015) * 0.2;
    }) { Room = 0.25, RoomSeconds = 1.2 };

    /// <summary>Short radio signal.</summary>
    public static AudioEvent TacticalStation { get; } = Selected("tactical-station", 0.5, t =>
        (t.Tone(A4, Table.Round).Hold(0.005, 0.06, 0.03) + t.Tone(D5, Table.Round).Hold(0.005, 0.08, 0.05).After(0.11)).Band(1100, 0.6) + t.Noise().Band(1800, 0.8).Hit(0.01, 0.25) * 0.12);

    /// <summary>Rising hum.</summary>
    public static AudioEvent EnergyStorage { get; } = Selected("energy-storage", 0.8, t =>
        (t.Tone(Glide(D3 / 2, D3, 0.2), Table.Bowed) + t.Tone(Glide(D3, A3, 0.25), Table.Round) * 0.6).Low(Path(0, 300,  0.25, 1500,  0.8, 300)).Hit(0.12, 0.5));

    /// <summary>A shell that slides into a chamber.</summary>
    public static AudioEvent Arsenal { get; } = Selected("arsenal", 0.5, t =>
        t.Noise().Band(Glide(700, 1200, 0.12), 1).Hit(0.05, 0.08) * 0.5 + (t.Struck(Material.Bar, t.Near(D4), 0.16, 0.0009) + t.Thump(t.Near(104), 0.1, 1.8)).After(0.13));

    /// <summary>Bubbles in a thick liquid.</summary>
    public static AudioEvent SynthesisCentre { get; } = Selected("synthesis-centre", 0.7, t =>
        t.Bubbles(Path(0, 26,  0.3, 14,  0.7, 0), 240, 700) + t.Tone(D3, Table.Round).Hit(0.08, 0.4) * 0.25);

    /// <summary>Single ping with an echo.</summary>
    public static AudioEvent RadarTower { get; } = Selected("radar-tower", 0.9, t =>
        t.Tone(A5, Table.Sine).Hit(0.004, 0.35) * 0.6 + t.Tone(A5, Table.Sine).Hit(0.02, 0.2).After(0.3) * 0.2 + t.Thump(t.Near(110), 0.06, 1.5) * 0.4);

    /// <summary>Crystals that touch each other.</summary>
    public static AudioEvent CrystalMine { get; } = Selected("crystal-mine", 0.8, t =>
        t.Struck(Material.Glass, D5, 0.4, 0.0004) * 0.7 + t.Struck(Material.Glass, A5, 0.35, 0.0004).After(0.06) * 0.5 + t.Struck(Material.Concrete, t.Near(170), 0.07, 0.002) * 0.6);

    /// <summary>Two hits of a pickaxe.</summary>
    public static AudioEvent GoldMine { get; } = Selected("gold-mine", 0.6, t =>
    {
        Wave Blow(double at) => (t.Struck(Material.Bar, t.Near(G4 * 2), 0.09, 0.0006) * 1.2 + t.Struck(Material.Concrete, t.Near(210), 0.08, 0.001) + t.Snap(1700, 0.02) * 0.4).After(at);
        return Blow(0) + Blow(0.19) * 0.8;
    });

    /// <summary>Three beats of a snare drum.</summary>
    public static AudioEvent Barracks { get; } = Selected("barracks", 0.6, t =>
    {
        Wave Beat(double at) => (t.Struck(Material.Skin, t.Near(150, 0.02), 0.16, 0.0015) + t.Thump(t.Near(92), 0.1, 1.7) * 0.6 + t.Noise().Band(1500, 0.8).Hit(0.001, 0.08) * 2).After(at);
        return Beat(0) * 0.7 + Beat(0.11) * 0.5 + Beat(0.22);
    });

    /// <summary>Glass, and a boiling liquid.</summary>
    public static AudioEvent Laboratory { get; } = Selected("laboratory", 0.7, t =>
        t.Struck(Material.Glass, G4 * 2, 0.25, 0.0006) * 0.6 + t.Bubbles(Path(0, 30,  0.5, 8,  0.7, 0), 500, 1500) * 0.5);

    /// <summary>Liquid that rises through glass pipes.</summary>
    public static AudioEvent LaboratoryUpgraded { get; } = new Recipe("laboratory-upgraded", 1, -20, t =>
        (t.Bubbles(Path(0, 10,  0.4, 34,  0.9, 0), 400, 1300) * 0.6 + t.Struck(Material.Glass, G4, 0.4, 0.0006).After(0.3) * 0.5 + t.Struck(Material.Glass, D5, 0.5, 0.0006).After(0.42) * 0.5).After(0.1)) { IsTuned = true, Room = 0.25 };

    /// <summary>Liquid that starts to boil.</summary>
    public static AudioEvent LaboratoryBoosted { get; } = new Recipe("laboratory-boosted", 1.4, -20, t =>
        (t.Bubbles(Path(0, 6,  0.6, 48,  1.3, 0), 300, 1700) * 0.7 + t.Gust(500, 1900, 0.7, 0.3) * 0.4).After(0.1)) { Room = 0.25 };

    private static AudioEvent Selected(string name, double seconds, Func<Take, Wave> make) => new Recipe($"selected-{name}", seconds, -17, make) { IsTuned = true, Room = 0.2 };
}
