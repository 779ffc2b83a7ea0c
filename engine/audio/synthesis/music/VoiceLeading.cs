namespace Engine.Audio.Synthesis;

/// <summary>
/// Distributes the chords of a track to several voices so that each voice moves as little as possible, the last chord leads
/// back to the first, and parallel fifths and octaves are avoided.
/// </summary>
public static class VoiceLeading
{
    /// <summary>Returns the keys of all voices, from low to high, for each chord.</summary>
    public static int[][] Lay(Chord[] chords, int voices, int low, int high)
    {
        int[][][] ways = [.. chords.Select(chord => WaysToLay(chord, voices, low, high))];
        int middle = (low + high) / 2;
        int[] first = ways[0].MinBy(way => way.Sum(key => Math.Abs(key - middle)))!;
        ways[0] = [first];

        // Dynamic programming: the lowest cost of each arrangement of a chord, from the first chord on.
        var cost = new double[chords.Length][];
        var from = new int[chords.Length][];
        cost[0] = [0];
        for (int c = 1; c < chords.Length; c++)
        {
            bool isLast = c == chords.Length - 1;
            cost[c] = new double[ways[c].Length];
            from[c] = new int[ways[c].Length];
            for (int w = 0; w < ways[c].Length; w++)
            {
                int[] way = ways[c][w];
                double[] sums = [.. ways[c - 1].Select((before, i) => cost[c - 1][i] + Effort(before, way))];
                from[c][w] = Array.IndexOf(sums, sums.Min());
                cost[c][w] = sums.Min() + 0.12 * Math.Abs(way.Average() - middle) + (isLast ? Effort(way, first) : 0);
            }
        }

        var result = new int[chords.Length][];
        int at = Array.IndexOf(cost[^1], cost[^1].Min());
        for (int c = chords.Length - 1; c > 0; c--)
        {
            result[c] = ways[c][at];
            at = from[c][at];
        }
        result[0] = first;
        return result;
    }

    private static int[][] WaysToLay(Chord chord, int voices, int low, int high)
    {
        int[] tones = chord.Tones.Length > 4 ? chord.Tones[1..] : chord.Tones;                 // in large chords only the bass plays the root
        int[] keys = [.. Enumerable.Range(low, high - low + 1).Where(key => tones.Contains(key % 12))];
        var found = new List<int[]>();
        Choose([], 0);
        int max = found.Max(CountTones);
        return [.. found.Where(way => CountTones(way) == max && way.Any(key => key % 12 == chord.Tones[1]))];        // always with the third

        void Choose(int[] laid, int next)
        {
            if (laid.Length == voices)
            {
                found.Add(laid);
                return;
            }
            for (int i = next; i < keys.Length; i++)
            {
                int gap = laid.Length == 0 ? 5 : keys[i] - laid[^1];
                if (gap > 10)
                    break;
                if (gap >= (keys[i] < 57 ? 4 : 2))                                              // low voices need larger intervals
                    Choose([.. laid, keys[i]], i + 1);
            }
        }

        static int CountTones(int[] way) => way.Select(key => key % 12).Distinct().Count();
    }

    private static double Effort(int[] from, int[] to)
    {
        double sum = 0;
        for (int i = 0; i < from.Length; i++)
        {
            int move = to[i] - from[i];
            sum += Math.Abs(move) + (Math.Abs(move) > 4 ? 3 : 0) + (i == from.Length - 1 ? 0.5 * Math.Abs(move) : 0);
            for (int j = 0; j < i; j++)
            {
                bool isParallel = move != 0 && move == to[j] - from[j] && (from[i] - from[j]) % 12 is 0 or 7;
                sum += isParallel ? 4 : 0;
            }
        }
        return sum;
    }
}
