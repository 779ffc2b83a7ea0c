using Engine.Audio.Synthesis;
using static Engine.Audio.Synthesis.Curve;

/// <summary>
/// Instruments of the music. Played with more force, each becomes louder, brighter and faster, as real ones do. All are quiet
/// between 2 and 5 kHz, where the game's shots are.
/// </summary>
public static class Instruments
{
    private static readonly Timbre s_fiddles = new(h => h == 1 ? 0.7 : Math.Pow(h, -0.95),
        (290, 4, 0.2), (480, 5, 0.2), (850, -3, 0.25), (1250, 5, 0.25), (3300, -6, 0.6));
    private static readonly Timbre s_horn = new(h => h == 1 ? 0.65 : 1.0 / h, (470, 7, 0.5), (3000, -6, 0.7));
    private static readonly Timbre s_trombone = new(h => 1.0 / h, (600, 5, 0.6), (3000, -5, 0.7));
    private static readonly Timbre s_pad = new(h => h == 1 ? 0.7 : 1.0 / h, (6000, -10, 0.8), (12000, -24, 0.8));
    private static readonly Timbre s_choir = new(h => Math.Pow(h, -0.9),
        (420, 18, 0.35), (820, 13, 0.3), (2600, 8, 0.3), (8000, -24, 0.6), (16000, -40, 0.6));

    // ---- Strings

    /// <summary>
    /// Body of a string instrument: narrow resonances. Vibrato moves the overtones through them, which makes the tone sound like
    /// a violin and not like an organ.
    /// </summary>
    private static Wave Wood(this Wave w, double size) =>
        w.Bell(290 * size, 4, 3).Bell(480 * size, 5, 4).Bell(850 * size, -3, 2).Bell(1250 * size, 5, 4);

    /// <summary>Bowed, sustained strings.</summary>
    public static StereoWave Strings(double hz, double seconds, float force, ulong seed)
    {
        Wave bow = new Take(seconds + 0.6, seed).Noise().Band(2600, 0.5).Gain(0.06);
        return Ensemble.Play(8, s_fiddles.At(hz), hz, seconds + 0.6, seed, 13, 13).Each(w => w.Add(bow)
            .Low(Fall(900, 2600 + 3600 * force, 0.2))
            .Hold(0.30 - 0.2 * force, seconds, 0.5).Gain(force));
    }

    /// <summary>Short bowed notes, for the rhythm of the battle.</summary>
    public static StereoWave ShortStrings(double hz, double seconds, float force, ulong seed)
    {
        Wave bow = new Take(0.5, seed).Noise().Band(Math.Min(2400, hz * 6), 0.7).Hit(0.006, 0.09).Gain(0.4 * force);
        return Ensemble.Play(5, s_fiddles.At(hz), hz, 0.5, seed, 12, 0, 18).Each(w => w.Add(bow)
            .Low(Fall(2200 + 6000 * force, 1100, 0.08))
            .Hit(0.014, 0.42 + 0.1 * force, 0.04).Gain(force));
    }

    /// <summary>Single dark string for low melodies.</summary>
    public static StereoWave Cello(double hz, double seconds, float force, ulong seed)
    {
        Wave bow = new Take(seconds + 0.5, seed).Noise().Band(1500, 0.6).Gain(0.03);
        return Ensemble.Play(1, Table.Saw, hz, seconds + 0.5, seed, 0, 17, 20).Each(w => w.Add(bow)
            .Low(Fall(700, 1500 + 2200 * force, 0.2)).High(250).Wood(0.8).Bell(3300, -6, 0.8)
            .Shape(new Curve(t => 0.75f + 0.25f * MathF.Sin(MathF.PI * Math.Min(1, t / (float)seconds))).Sway(5.2, 0.16, 0.3).Wander(3, 0.12, seed))
            .Hold(0.13, seconds, 0.35).Gain(1.3 * force));
    }

    // ---- Wind

    /// <summary>Horns. Louder notes have more overtones, and each note starts slightly off its pitch.</summary>
    public static StereoWave Horns(double hz, double seconds, float force, ulong seed)
    {
        Wave breath = new Take(seconds + 0.3, seed).Noise().Band(900, 0.5).Gain(0.05);
        return Ensemble.Play(4, s_horn.At(hz), hz, seconds + 0.3, seed, 9, 7, 45).Each(w => w.Add(breath)
            .Low(Path(0, hz * 1.2,  0.08, hz * (2.2 + 5 * force),  0.5, hz * (2 + 3.5 * force)))
            .Hold(0.06, seconds, 0.2).Gain(0.8 * force));
    }

    /// <summary>Low brass that grows over the whole note and stops abruptly.</summary>
    public static StereoWave Swell(double hz, double seconds, float force, ulong seed)
    {
        return Ensemble.Play(5, s_trombone.At(hz), hz, seconds + 0.3, seed, 9, 3).Each(w => w
            .Low(Path(0, hz * 1.5,  seconds, hz * (4 + 9 * force)))
            .Shape(Path(0, 0.03,  seconds * 0.5, 0.25,  seconds, 1)).Hold(0.2, seconds, 0.25).Gain(force));
    }

    /// <summary>Wooden flute, similar to a human voice.</summary>
    public static StereoWave Flute(double hz, double seconds, float force, ulong seed)
    {
        var take = new Take(seconds + 0.3, seed);
        Curve pitch = new(t => (float)(hz * (1 - 0.012 * Math.Exp(-t / 0.04) + 0.0045 * Math.Min(1, t / 0.7) * Math.Sin(2 * Math.PI * 4.9 * t))));
        Wave tone = take.Tone(pitch, Table.Flute).Tremble(4.9, 0.07).Flutter(3.1, 0.10, seed);
        Wave air = take.Noise().Band(hz * 2, 1.6).Gain(0.20) + take.WhiteNoise().Band(hz * 3, 1).Hit(0.01, 0.14).Gain(0.08);
        return (tone + air).Low(4200).Hold(0.07, seconds, 0.2).Gain(force);
    }

    // ---- Plucked and struck

    /// <summary>Nylon string on a wooden body.</summary>
    public static StereoWave Pluck(double hz, double seconds, float force, ulong seed)
    {
        double ring = 3.4 * Math.Pow(220 / hz, 0.5);
        var take = new Take(Math.Min(ring, 4.5), seed);
        // A real string vibrates in two directions, which fade at different speeds. So it is played twice, the second time slightly higher.
        double at = take.Range(0.22, 0.32);
        Wave one = new Take(take.Seconds, seed).Plucked(hz, ring, 0.4 + 0.45 * force, at);
        Wave two = new Take(take.Seconds, seed).Plucked(hz * 1.0006, ring * 0.6, 0.4 + 0.45 * force, at);
        Wave knock = take.Struck(Material.Plank, 118, 0.12, 0.003).Gain(0.14) + take.Noise().Band(1800, 0.7).Hit(0.002, 0.015).Gain(0.10 + 0.2 * force);
        return new StereoWave(one * 0.7 + two * 0.3 + knock, one * 0.3 + two * 0.7 + knock).Each(w => w
            .Bell(112, 4, 2).Bell(215, 3, 2).Low(6500).Hold(0.001, take.Seconds - 0.5, 0.5).Gain(1.3 * force));
    }

    /// <summary>Damped string: rhythm without a clear tone.</summary>
    public static StereoWave Muted(double hz, double seconds, float force, ulong seed)
    {
        var take = new Take(0.35, seed);
        return take.Plucked(hz, 0.32, 0.35 + 0.35 * force, 0.16).Drive(1.5).Low(2200).Bell(200, 3).Hit(0.001, 0.34).Gain(force);
    }

    /// <summary>Soft piano with felt hammers and two slightly detuned strings per note.</summary>
    public static StereoWave Piano(double hz, double seconds, float force, ulong seed)
    {
        const int Partials = 16;
        var random = new SoundRandom(seed);
        double length = Math.Min(6, seconds + 1.6), ring = 7 * Math.Pow(220 / hz, 0.6), stiff = 0.00018 * hz / 200;
        Ringing left = new(Partials * 2), right = new(Partials * 2);
        for (int n = 1; n <= Partials; n++)
        {
            double f = n * hz * Math.Sqrt(1 + stiff * n * n), soft = Math.Exp(-f / (600 + 1300 * force)), strike = Math.Abs(Math.Sin(Math.PI * n * 0.13)) + 0.1;
            if (f > 9000)
                continue;
            double level = (soft + 0.012 * force) * strike / Math.Pow(n, 0.3), die = ring / (1 + 0.35 * n);
            double lean = 0.2 * random.Signed(), phase = 6.28 * random.Unit(), other = phase + 2 * random.Signed();
            left.Set(n * 2 - 2, f, level * (0.75 + lean), die, phase);
            left.Set(n * 2 - 1, f * 1.0005, level * 0.45, die * 0.6, phase);
            right.Set(n * 2 - 2, f, level * (0.75 - lean), die, other);
            right.Set(n * 2 - 1, f * 0.9995, level * 0.45, die * 0.6, other);
        }
        Wave l = Wave.OfSeconds(length), r = Wave.OfSeconds(length);
        left.AddTo(l);
        right.AddTo(r);
        Wave hammer = new Take(0.15, seed).Noise().Low(260).Hit(0.004, 0.09).Gain(0.5 * force);
        return new StereoWave(l, r).Each(w => w.Add(hammer).Hold(0.004, length - 1.2, 1.2).Gain(1.1 * force));
    }

    /// <summary>Soft, distant glass.</summary>
    public static StereoWave Glass(double hz, double seconds, float force, ulong seed)
    {
        var take = new Take(3.5, seed);
        return take.Struck(Material.Glass, hz, 3.4, 0.0012).Low(3000).Hold(0.006, 2.5, 1).Gain(force);
    }

    // ---- Bass

    /// <summary>Round, quiet bass for the menu.</summary>
    public static StereoWave Bass(double hz, double seconds, float force, ulong seed)
    {
        var take = new Take(seconds + 0.4, seed);
        Wave finger = take.Plucked(hz, 1.6, 0.1, 0.3).Low(500).Gain(0.5);
        return (take.Tone(hz, Table.Round).Hit(0.03, 6) + finger).Low(650).Hold(0.02, seconds, 0.35).Gain(force);
    }

    /// <summary>Bass for the battle: a short growl over a clean low tone.</summary>
    public static StereoWave DriveBass(double hz, double seconds, float force, ulong seed)
    {
        var take = new Take(Math.Max(0.2, seconds) + 0.08, seed);
        Wave growl = (take.Tone(hz, Table.Growl) + take.Tone(hz * 1.004, Table.Growl)).Low(Fall(600 + 2600 * force, 420, 0.07), 1.1).High(hz * 1.8).Drive(1.6);
        Wave pick = take.Noise().Band(1400, 0.8).Hit(0.002, 0.02);
        return (growl * 0.62 + take.Tone(hz, Table.Round) * 0.42 + pick * (0.25 * force)).High(38).Hit(0.004, 0.9).Hold(0.003, seconds * 0.86, 0.05).Gain(force);
    }

    // ---- Drums, tuned to the key

    public static StereoWave Tom(double hz, double seconds, float force, ulong seed)
    {
        var take = new Take(0.8, seed);
        double tight = 1 + 0.35 * force;
        Wave skin = take.Tone(Fall(hz * tight, hz, 0.035)).Hit(0.0015, 0.55)
                    + take.Tone(Fall(hz * 1.59 * tight, hz * 1.59, 0.03)).Hit(0.0015, 0.26).Gain(0.4)
                    + take.Struck(Material.Skin, take.Near(hz * 2.2), 0.16, 0.0025).Gain(0.22);
        Wave stick = take.Noise().Low(1500 + 5000 * force).Hit(0.001, 0.08).Gain(1.7) + take.Struck(Material.Wood, take.Near(520), 0.04, 0.0003).Gain(0.5);
        return (skin + stick * force).Drive(2).Low(5200).Gain(1.1 * force);
    }

    /// <summary>Large drum.</summary>
    public static StereoWave Drum(double hz, double seconds, float force, ulong seed)
    {
        var take = new Take(1.6, seed);
        Wave skin = take.Tone(Fall(hz * (1.2 + 0.5 * force), hz, 0.045)).Hit(0.002, 1.1)
                    + take.Tone(hz * 1.5).Hit(0.002, 0.5).Gain(0.3) + take.Struck(Material.Skin, hz * 2.3, 0.3, 0.004).Gain(0.25);
        Wave stick = take.Noise().Low(700 + 2600 * force).Hit(0.002, 0.13).Gain(0.9 * force);
        return (skin + stick).Drive(2.5).Low(3600).High(34).Gain(1.1 * force);
    }

    /// <summary>Shaker with a forward and a backward movement.</summary>
    public static StereoWave Shaker(double hz, double seconds, float force, ulong seed)
    {
        var take = new Take(0.14, seed);
        return take.WhiteNoise().Band(take.Near(6800), 1.1).Shape(Path(0, 0,  0.028, 1,  0.12, 0)).Gain(force);
    }

    /// <summary>Brush on a drum skin.</summary>
    public static StereoWave Brush(double hz, double seconds, float force, ulong seed)
    {
        var take = new Take(0.5, seed);
        Wave swish = take.Noise().Band(Path(0, 1500,  0.16, 2900,  0.5, 1700), 0.6).Shape(Path(0, 0,  0.09, 1,  0.45, 0));
        return (swish + take.Noise().Low(900).Hit(0.003, 0.06).Gain(0.5)).Gain(force);
    }

    /// <summary>Cymbal that grows, without a sharp hit.</summary>
    public static StereoWave Cymbal(double hz, double seconds, float force, ulong seed)
    {
        var take = new Take(seconds + 1.5, seed);
        Wave rush = take.Noise().High(900).Low(Path(0, 1500,  seconds, 7500,  seconds + 1.5, 2500))
            .Bell(3200, -6, 0.6);
        return rush.Shape(Path(0, 0,  seconds * 0.6, 0.2,  seconds, 1,  seconds + 1.4, 0)).Gain(force);
    }

    // ---- Background

    /// <summary>Soft voices and strings that overlap with the next chord.</summary>
    public static StereoWave Pad(double hz, double seconds, float force, ulong seed)
    {
        return Ensemble.Play(6, s_pad.At(hz), hz, seconds + 2.2, seed, 11, 4).Each(w => w
            .Low(new Curve(t => 1100 + 1200 * force).Wander(0.35, 0.4, seed)).Flutter(0.3, 0.4, seed + 1)
            .Hold(1.5, seconds, 2.2).Gain(force));
    }

    /// <summary>Distant choir that sings "oo".</summary>
    public static StereoWave Choir(double hz, double seconds, float force, ulong seed)
    {
        return Ensemble.Play(8, s_choir.At(hz), hz, seconds + 1.2, seed, 18, 18).Each(w => w.Hold(0.8, seconds, 1.2).Gain(force));
    }

    /// <summary>Wind. The pitch only sets its frequency range.</summary>
    public static StereoWave Wind(double hz, double seconds, float force, ulong seed)
    {
        Wave Side(ulong s) => new Take(seconds + 3, s).Noise()
            .Band(new Curve(_ => (float)hz).Wander(0.45, 0.4, s), 1.6).Flutter(0.3, 0.5, s + 1).Hold(3, seconds, 3).Gain(force);
        return new(Side(seed), Side(seed + 3));
    }
}
