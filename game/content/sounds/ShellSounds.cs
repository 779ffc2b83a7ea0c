using Engine.Audio.Synthesis;
using static Engine.Audio.Synthesis.Curve;

/// <summary>
/// Sounds of the interface, and the selectable gun shots. Frequent sounds are short, dull and quiet. Notes are D, G and A,
/// which fit every chord of the music.
/// </summary>
public static class ShellSounds
{
    private const double G3 = 196, A3 = 220, D4 = 293.66, A4 = 440, D5 = 587.33, A5 = 880, D6 = 1174.66;

    /// <summary>Wooden tick with a faint tone.</summary>
    public static AudioEvent ButtonClicked { get; } = new Recipe("ButtonClickedSFX", 0.08, -16, t =>
        t.Struck(Material.Wood, t.Near(D5, 0.01), 0.055, 0.0006) + t.Struck(Material.Plank, t.Near(230), 0.05, 0.002) * 0.7 + t.Snap(1500, 0.008) * 0.12) { IsImportant = true };

    /// <summary>Rejection: a falling whole tone, low and short. Must not sound like the falling third at the start of the music's theme.</summary>
    public static AudioEvent CastingAlert { get; } = new Recipe("CastingAlert", 0.2, -14, t =>
    {
        Wave Note(double hz) => (t.Struck(Material.Key, hz, 0.12, 0.0009) + t.Tone(hz, Table.Round).Hit(0.004, 0.09) * 0.5).Low(1000);
        return Note(A3) + Note(G3).After(0.085);
    }) { IsTuned = true, IsImportant = true };

    /// <summary>Dull hit on concrete and sheet metal, with the tone of a steel bar. Often played many times at once.</summary>
    public static AudioEvent BuildingHit { get; } = new Recipe("BuildingHitSFX", 0.22, -9, t =>
    {
        Wave wall = t.Struck(Material.Concrete, t.Near(210), 0.06, 0.002) + t.Struck(Material.Sheet, t.Near(151), 0.10, 0.002) * 0.6;
        return (t.Thump(t.Near(88), 0.09, 1.7) * 0.8 + wall + t.Gust(900, 300, 0.05) * 0.8).Low(480) + t.Struck(Material.Bar, t.Near(D6, 0.006), 0.18, 0.0006) * 0.8;
    }) { IsImportant = true };

    /// <summary>Ratchet with three rising notes.</summary>
    public static AudioEvent Repair { get; } = new Recipe("RepairSFX", 0.6, -12, t =>
    {
        Wave Bar(double hz, double at) => t.Struck(Material.Key, hz, 0.5, 0.0004).After(at);
        Wave ratchet = t.Silence();
        for (int tooth = 0; tooth < 7; tooth++)
            ratchet.Add(t.Struck(Material.Plank, t.Near(900 + 40 * tooth), 0.02).After(0.052 * tooth * t.Near(1, 0.03)));
        return Bar(D5, 0) + Bar(A5, 0.13) * 0.9 + Bar(D6, 0.26) * 0.75 + ratchet.Band(1400, 0.6) * 0.35;
    }) { IsTuned = true, Room = 0.25 };

    /// <summary>Rising fifth that ends with a click.</summary>
    public static AudioEvent DamageIncrease { get; } = new Recipe("DamageIncreaseSFX", 0.7, -12, t =>
    {
        Curve rise = Glide(D4, A4, 0.16, 0.14);
        Wave warm = t.Tone(rise, Table.Bowed) + t.Tone(rise * 1.006, Table.Bowed) + t.Tone(rise * 0.5, Table.Round);
        Wave click = t.Struck(Material.Key, A5, 0.25, 0.0005) * 0.35 + t.Struck(Material.Sheet, 620, 0.05) * 0.25 + t.Thump(110, 0.12) * 0.5;
        return warm.Low(Path(0, 500,  0.32, 2200,  0.7, 600)).Hit(0.06, 0.7, 0.3) * 0.45 + click.After(0.32);
    }) { IsTuned = true, Room = 0.2 };

    /// <summary>Engine that accelerates, then a deep drum.</summary>
    public static AudioEvent Rampage { get; } = new Recipe("RampageSFX", 0.9, -10, t =>
    {
        Wave motor = t.Throat(Glide(38, 118, 0.55), 0.35, 0.25).Drive(2).Low(Path(0, 300,  0.55, 1500,  0.62, 200)).Shape(Path(0, 0.1,  0.5, 1,  0.6, 0));
        Wave drum = t.Thump(62, 0.38, 2.2, 0.03) * 1.1 + t.Gust(3000, 300, 0.2) * 1.3 + t.Struck(Material.Skin, 140, 0.2, 0.002) * 0.6;
        return motor * 0.8 + drum.Drive(2).After(0.56);
    }) { Room = 0.15 };

    // ---- Gun shots: peak at -14 dB, the player's own at -12, little above 7 kHz, shorter than 0.15 s

    /// <summary>Short dry snap.</summary>
    public static AudioEvent Gun0 { get; } = Gun(0, 0.07, t =>
        t.Snap(1500, 0.035) + t.Struck(Material.Plank, t.Near(390), 0.045, 0.0008) * 0.5 + t.Thump(170, 0.05) * 0.6);

    /// <summary>Nail gun: wood and air.</summary>
    public static AudioEvent Gun1 { get; } = Gun(1, 0.06, t =>
        t.Struck(Material.Wood, t.Near(480), 0.045, 0.0007) + t.Gust(4200, 1600, 0.045, 0.004).High(900) * 0.5 + t.Thump(140, 0.04) * 0.5);

    /// <summary>Short bark with noise at the end.</summary>
    public static AudioEvent Gun2 { get; } = Gun(2, 0.12, t =>
        (t.Thump(t.Near(120), 0.09, 3) + t.Noise().Mouth(620, 1150, 2300, 3).Hit(0.001, 0.06) * 1.4).Drive(2.5) + t.Gust(2200, 500, 0.12) * 0.35);

    /// <summary>Soft falling electronic tone.</summary>
    public static AudioEvent Gun3 { get; } = Gun(3, 0.09, t =>
        (t.Tone(Fall(t.Near(980), 210, 0.018), Table.Flute) + t.Tone(Fall(500, 105, 0.018), Table.Round) * 0.6).Hit(0.002, 0.085));

    /// <summary>Default of the main gun: round thump with a soft snap, suitable for ten shots per second over minutes. Its takes differ in the low end.</summary>
    public static AudioEvent Gun4 { get; } = Gun(4, 0.10, peak: -12, variants: 6, recipe: t =>
    {
        double size = t.Range(0.8, 1.25);
        Wave thump = (t.Thump(110 * size, t.Range(0.07, 0.1), 1.9) * t.Range(0.8, 1.2) + t.Thump(t.Near(230, 0.06) * size, 0.06, 1.6) * 0.8).Drive(2.2);
        Wave snap = t.Snap(2200, 0.026, 0.5) * 1.3 + t.Struck(Material.Plank, t.Near(340), 0.04, 0.001) * 0.3;
        return thump + snap + t.Gust(5000, 800, 0.08);
    });

    /// <summary>Light rush of air.</summary>
    public static AudioEvent Gun5 { get; } = Gun(5, 0.09, t =>
        t.Noise().Band(Fall(t.Near(2100), 600, 0.03), 1.1).Hit(0.009, 0.09) + t.Thump(150, 0.05) * 0.25);

    /// <summary>Default of the machine guns: light patter that stays pleasant when five guns fire.</summary>
    public static AudioEvent Gun6 { get; } = Gun(6, 0.06, t =>
        t.Struck(Material.Plank, t.Near(310, 0.07), 0.035, 0.0008) + t.Gust(6000, 1200, 0.035) * 1.6 + t.Thump(t.Near(165, 0.06), 0.035, 1.5) * 0.4);

    /// <summary>Single heavy shot.</summary>
    public static AudioEvent Gun7 { get; } = Gun(7, 0.14, t =>
        (t.Thump(t.Near(78), 0.13, 3) + t.Gust(3600, 350, 0.12) * 1.6 + t.Snap(900, 0.03) * 0.8).Drive(2.6) + t.Struck(Material.Sheet, 300, 0.08, 0.002) * 0.12);

    private static Recipe Gun(int number, double seconds, Func<Take, Wave> recipe, double peak = -14, int variants = 3) =>
        new($"mainGunSFX{number}", seconds, peak, t => recipe(t).Low(7000)) { Variants = variants, Room = 0.08, RoomSeconds = 0.25 };
}
