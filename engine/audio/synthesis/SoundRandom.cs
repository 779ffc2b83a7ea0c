namespace Engine.Audio.Synthesis;

/// <summary>A small random number generator. The same seed gives the same sound, independent of the game's random numbers.</summary>
public struct SoundRandom(ulong seed)
{
    private ulong _state = Mix(seed + 0x9E3779B97F4A7C15);

    public uint Next()
    {
        _state = _state * 6364136223846793005 + 1442695040888963407;
        uint x = (uint)(((_state >> 18) ^ _state) >> 27);
        int turn = (int)(_state >> 59);
        return (x >> turn) | (x << (-turn & 31));
    }

    /// <summary>Returns a number from 0 to 1.</summary>
    public float Unit() => (Next() >> 8) * (1f / 16777216f);

    /// <summary>Returns a number from -1 to 1.</summary>
    public float Signed() => (int)Next() * (1f / 2147483648f);

    /// <summary>Returns a number near 0, rarely beyond 2, with a bell-shaped distribution.</summary>
    public float Bell() => (Unit() + Unit() + Unit() + Unit() - 2) * 1.73f;

    public float Range(double low, double high) => (float)(low + (high - low) * Unit());

    /// <summary>Returns a frequency with an equal chance per octave.</summary>
    public float Pitch(double low, double high) => (float)(low * Math.Pow(high / low, Unit()));

    public static ulong Mix(ulong x)
    {
        x = (x ^ (x >> 30)) * 0xBF58476D1CE4E5B9;
        x = (x ^ (x >> 27)) * 0x94D049BB133111EB;
        return x ^ (x >> 31);
    }

    /// <summary>Returns a smooth random curve between -1 and 1.</summary>
    public static float Smooth(float x, ulong seed)
    {
        float floor = MathF.Floor(x), part = x - floor;
        float from = At((long)floor), to = At((long)floor + 1);
        return from + (to - from) * part * part * (3 - 2 * part);

        float At(long i) => (Mix((ulong)i * 0x632BE59BD9B4E019 + seed) >> 40) * (2f / 16777216f) - 1;
    }
}
