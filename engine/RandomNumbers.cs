namespace Engine;

/// <summary>The game's random number generator. The same state gives the same numbers on every machine.</summary>
public sealed class RandomNumbers(ulong seed)
{
    /// <summary>The whole state. Save it and set it again to repeat a sequence.</summary>
    public ulong State { get; set; } = seed;

    /// <summary>Random number from 0 to 1, both included.</summary>
    public float Value => (Next() >> 40) / (float)((1 << 24) - 1);

    /// <summary>Returns a number from <paramref name="from"/> up to, but not including, <paramref name="below"/>. Returns the first if they are equal.</summary>
    public int Range(int from, int below)
    {
        (int low, int high) = below < from ? (below, from) : (from, below);
        return low == high ? low : (int)(low + (long)(Next() % (ulong)((long)high - low)));
    }

    /// <summary>Returns a number in a range, both ends included.</summary>
    public float Range(float from, float to) => from + ((to - from) * Value);

    /// <summary>Returns a random point in a sphere of radius 1 around the origin.</summary>
    public Vector3 InsideUnitSphere()
    {
        while (true)
        {
            var point = new Vector3(Range(-1f, 1f), Range(-1f, 1f), Range(-1f, 1f));
            if (point.LengthSquared() <= 1)
                return point;
        }
    }

    private ulong Next()
    {
        // SplitMix64, which works with any state, including 0.
        ulong mixed = State += 0x9E3779B97F4A7C15;
        mixed = (mixed ^ (mixed >> 30)) * 0xBF58476D1CE4E5B9;
        mixed = (mixed ^ (mixed >> 27)) * 0x94D049BB133111EB;
        return mixed ^ (mixed >> 31);
    }
}
