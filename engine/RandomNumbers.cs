namespace Engine;

/// <summary>The one generator of the game. The same state gives the same numbers, on every machine.</summary>
public sealed class RandomNumbers(ulong seed)
{
    /// <summary>All there is to it: note it and set it again to repeat a course of numbers.</summary>
    public ulong State { get; set; } = seed;

    /// <summary>From 0 to 1, both included.</summary>
    public float Value => (Next() >> 40) / (float)((1 << 24) - 1);

    /// <summary>From <paramref name="from"/> up to, but not including, <paramref name="below"/>. The first when they are equal.</summary>
    public int Range(int from, int below)
    {
        (int low, int high) = below < from ? (below, from) : (from, below);
        return low == high ? low : (int)(low + (long)(Next() % (ulong)((long)high - low)));
    }

    /// <summary>Both ends included.</summary>
    public float Range(float from, float to) => from + ((to - from) * Value);

    /// <summary>A point no farther than 1 from the origin; each is as likely.</summary>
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
        // SplitMix64: every state is a good one, also 0 and a small seed.
        ulong mixed = State += 0x9E3779B97F4A7C15;
        mixed = (mixed ^ (mixed >> 30)) * 0xBF58476D1CE4E5B9;
        mixed = (mixed ^ (mixed >> 27)) * 0x94D049BB133111EB;
        return mixed ^ (mixed >> 31);
    }
}
