using Engine.Audio.Synthesis;
using static Engine.Audio.Synthesis.Curve;

/// <summary>Sounds of landing objects, of the minigun that lands, and of energy domes.</summary>
public static class LandingSounds
{
    /// <summary>Heavy object that falls from a great height.</summary>
    public static AudioEvent Drop { get; } = new Recipe("landing-drop-loop", 1.8, -19, t =>
        t.Noise().Band(new Curve(_ => 620).Wander(5, 0.12, t.Seed()), 3).Flutter(12, 0.35, t.Seed()) * 1.6 + t.DeepNoise().Low(170).Flutter(9, 0.4, t.Seed()) * 1.2) { IsLoop = true };

    /// <summary>Heavy armour that hits the ground, and falling earth.</summary>
    public static AudioEvent Touchdown { get; } = new Recipe("landing-touchdown", 1.5, -7, t =>
    {
        Wave impact = t.Thump(t.Near(48), 0.5, 2.6, 0.035) * 1.3 + t.Rumble(60, 0.8) + t.Gust(2800, 240, 0.5, 0.004) * 1.6;
        Wave hull = t.Struck(Material.Sheet, t.Near(92), 0.7, 0.002) * 0.5 + t.Struck(Material.Bar, t.Near(176), 0.2, 0.002).After(0.05) * 0.25;
        return (impact + hull).Drive(2) + t.Crackle(Path(0, 0,  0.1, 120,  0.6, 40,  1.4, 0), 180, 1500, 0.018) * 0.25;
    }) { Room = 0.25, RoomSeconds = 1.1 };

    /// <summary>Bolts that lock, and escaping pressure.</summary>
    public static AudioEvent Locked { get; } = new Recipe("landing-locked", 0.7, -13, t =>
    {
        Wave Bolt(double at) => (t.Struck(Material.Bar, t.Near(230), 0.1, 0.001) * 0.6 + t.Thump(t.Near(105), 0.1, 1.8)).After(at);
        Wave steam = t.Noise().Band(Fall(2600, 1100, 0.2), 0.7).Shape(Path(0, 0,  0.2, 0,  0.26, 0.7,  0.68, 0));
        return Bolt(0) + Bolt(0.1) * 0.8 + steam * 0.4;
    }) { Room = 0.2 };

    /// <summary>Lighter than <see cref="Touchdown"/>, followed by three legs that hit the ground.</summary>
    public static AudioEvent TurretSpawn { get; } = new Recipe("field-turret-spawn", 1.1, -10, t =>
    {
        Wave impact = (t.Thump(t.Near(66), 0.25, 2.4, 0.02) * 1.2 + t.Gust(2600, 300, 0.25, 0.003) * 1.3 + t.Struck(Material.Sheet, t.Near(131), 0.3, 0.0015) * 0.4).Drive(1.8);
        Wave legs = t.Silence();
        for (int leg = 0; leg < 3; leg++)
            legs.Add((t.Thump(t.Near(112), 0.12, 1.8) + t.Struck(Material.Bar, t.Near(260), 0.09, 0.001) * 0.5).After(0.27 + (leg * 0.025)));
        return impact + legs * 0.7;
    }) { Room = 0.2 };

    /// <summary>Barrels that accelerate.</summary>
    public static AudioEvent MinigunStart { get; } = new Recipe("minigun-start", 0.6, -16, t =>
        (t.Throat(Glide(45, 150, 0.45), 0.25, 0.3).Drive(1.6).Low(Path(0, 400,  0.5, 1700)) * 0.8 + t.Noise().Band(Glide(500, 1500, 0.45), 1.5) * 0.5).Shape(Path(0, 0.1,  0.45, 1,  0.6, 0)));

    /// <summary>Barrels that slow down, and escaping steam.</summary>
    public static AudioEvent Overheated { get; } = new Recipe("minigun-overheated", 1.1, -15, t =>
    {
        Wave motor = t.Throat(Path(0, 150,  0.6, 42), 0.25, 0.3).Low(Path(0, 1500,  0.6, 300)).Shape(Path(0, 0.8,  0.6, 0.05,  0.7, 0));
        Wave steam = t.Noise().Band(Fall(2900, 1500, 0.5), 0.6).Shape(Path(0, 0,  0.05, 1,  0.4, 0.5,  1.1, 0)).Flutter(16, 0.3, t.Seed());
        return motor * 0.6 + steam * 0.6;
    }) { Room = 0.15 };

    /// <summary>Energy field that grows from the ground to the top.</summary>
    public static AudioEvent DomeUp { get; } = new Recipe("dome-up", 1.3, -11, t =>
    {
        Wave swell = (t.Tone(Glide(73.4, 146.8, 0.35), Table.Bowed) + t.Tone(Glide(110, 220, 0.35), Table.Bowed) * 0.8 + t.Tone(Glide(147.4, 294, 0.35), Table.Round) * 0.6)
            .Low(Path(0, 300,  0.35, 2200,  1.2, 500)).Shape(Path(0, 0,  0.32, 1,  0.5, 0.5,  1.3, 0));
        Wave close = t.Struck(Material.Glass, t.Near(587), 0.5, 0.0008).After(0.36) * 0.25 + (t.Thump(t.Near(62), 0.3, 2) + t.Gust(2400, 300, 0.3) * 0.7).After(0.34);
        return swell + close * 0.8;
    }) { Room = 0.35, RoomSeconds = 1.3 };

    /// <summary>Very quiet, because a dome is active for a long time.</summary>
    public static AudioEvent DomeLoop { get; } = new Recipe("dome-loop", 2.4, -29, t =>
        (t.Tone(176.25 / 2.4, Table.Round) + t.Tone(264.25 / 2.4, Table.Round) * 0.6).Low(420).Flutter(3, 0.3, t.Seed())
        + t.Noise().Band(new Curve(_ => 700).Wander(3, 0.3, t.Seed()), 1.5).Flutter(5, 0.5, t.Seed()) * 0.25) { IsLoop = true };

    /// <summary>Breaking glass, and a hum that fades with falling pitch.</summary>
    public static AudioEvent DomeDown { get; } = new Recipe("dome-down", 1.4, -10, t =>
    {
        Wave panes = t.Silence();
        for (int i = 0; i < 6; i++)
            panes.Add(t.Struck(Material.Glass, t.Range(420, 1200), t.Range(0.15, 0.4), 0.0005, 0.6).After(t.Range(0, 0.14)), 0, (float)t.Range(0.3, 0.6));
        Wave hum = (t.Tone(Fall(220, 55, 0.35), Table.Bowed) + t.Tone(Fall(147, 37, 0.35), Table.Bowed)).Low(Fall(2000, 200, 0.3)).Hit(0.004, 0.9);
        return panes * 0.6 + hum * 0.7 + t.Thump(t.Near(58), 0.35, 2.6) + t.Gust(3800, 300, 0.4) * 0.9;
    }) { Room = 0.3, RoomSeconds = 1.2 };
}
