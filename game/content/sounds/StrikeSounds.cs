using Engine.Audio.Synthesis;
using static Engine.Audio.Synthesis.Curve;

/// <summary>Sounds of planes and dropped objects. Their explosions are in <see cref="BlastSounds"/>.</summary>
public static class StrikeSounds
{
    /// <summary>Jet engines that approach, pass, and fade at a lower pitch.</summary>
    public static AudioEvent Plane { get; } = new Recipe("plane", 2.8, -11, t =>
    {
        Curve loudness = Path(0, 0,  0.5, 0.35,  1.05, 1,  1.4, 0.7,  2.7, 0);
        Wave air = t.Noise().Band(Path(0, 900,  0.9, 1500,  1.25, 620,  2.8, 260), 0.7).Flutter(19, 0.3, t.Seed());
        Wave engines = t.DeepNoise().Low(Path(0, 180,  0.9, 360,  1.3, 190,  2.8, 90)) * 2.2;
        Wave turbine = t.Tone(Path(0, 660,  0.9, 640,  1.3, 430,  2.8, 400), Table.Bowed).Low(1500) * 0.12;
        return ((air * 1.3) + engines + turbine).Drive(1.5).Shape(loudness);
    }) { Room = 0.3, RoomSeconds = 1.4 };

    /// <summary>Whistle of a falling bomb.</summary>
    public static AudioEvent BombFall { get; } = new Recipe("bomb-fall", 0.8, -21, t =>
        ((t.Noise().Band(Path(0, 1500,  0.8, 620), 12) * 2.2) + (t.Noise().Band(Path(0, 1900,  0.8, 800), 1) * 0.3)).Shape(Path(0, 0,  0.15, 0.6,  0.75, 1,  0.8, 0)));

    /// <summary>Steel that hits the ground, then a short click.</summary>
    public static AudioEvent MineLanding { get; } = new Recipe("mine-landing", 0.5, -14, t =>
    {
        Wave steel = t.Struck(Material.Sheet, t.Near(210), 0.14, 0.001) * 0.5;
        Wave click = t.Struck(Material.Bar, t.Near(880), 0.08, 0.0005).After(0.16) * 0.3;
        return t.Thump(t.Near(92), 0.12, 2) + (t.Gust(1800, 300, 0.12) * 0.8) + steel + click;
    }) { Room = 0.15 };

    /// <summary>Large fire. Several can play at once.</summary>
    public static AudioEvent NapalmFire { get; } = new Recipe("napalm-loop", 2.6, -23, t => t.Fire(280, 0.9)) { IsLoop = true };
}
