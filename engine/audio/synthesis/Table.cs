using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Engine.Audio.Synthesis;

/// <summary>
/// One cycle of a tone, stored once per octave with just the overtones that fit below the highest frequency a file can hold:
/// such a tone cannot alias, however high it is played. A table is written as "how loud is overtone h?".
/// </summary>
public sealed class Table
{
    public const int Size = 2048;

    private const int Octaves = 10;
    private const int MaxOvertones = 512;          // for the lowest tones; half as many with each octave

    private readonly float[][] _octaves = new float[Octaves][];

    public static readonly Table Sine = new(h => h == 1 ? 1 : 0);
    public static readonly Table Saw = new(h => 1.0 / h);
    public static readonly Table Square = new(h => h % 2 == 1 ? 1.0 / h : 0);

    /// <summary>Bowed strings: the second tone is the strongest, the seventh is missing where the bow sits.</summary>
    public static readonly Table Bowed = new(h => h == 1 ? 0.7 : Math.Pow(h, -0.95) * (h % 7 == 0 ? 0.4 : 1));

    /// <summary>Hollow and mild: a flute, a bottle, a friendly lead.</summary>
    public static readonly Table Flute = new(h => h switch { 1 => 1, 2 => 0.22, 3 => 0.12, 4 => 0.03, 5 => 0.015, _ => 0 });

    /// <summary>The buzz of vocal folds, before throat and mouth colour it.</summary>
    public static readonly Table Folds = new(h => Math.Pow(h, -0.9));

    /// <summary>Round bass: the ear hears the low note even from a small loudspeaker.</summary>
    public static readonly Table Round = new(h => h switch { 1 => 1, 2 => 0.35, 3 => 0.16, 4 => 0.06, 5 => 0.03, _ => 0 });

    /// <summary>A saw whose overtones are out of step: sounds the same, but has no spikes.</summary>
    public static readonly Table Growl = new(h => 1.0 / h, 0.37);

    /// <param name="overtone">Loudness of overtone h.</param>
    /// <param name="spread">Moves the phases apart, for fewer peaks at the same loudness.</param>
    public Table(Func<int, double> overtone, double spread = 0)
    {
        for (int octave = 0; octave < Octaves; octave++)
            _octaves[octave] = Cycle(MaxOvertones >> octave, overtone, spread);
        float loudest = _octaves[0].Max(MathF.Abs);
        foreach (float[] cycle in _octaves)
            Divide(cycle, loudest);
    }

    /// <summary>
    /// A table for one pitch only, whose overtones have already gone through the body of an instrument
    /// (<paramref name="body"/>: loudness at a frequency). Saves a filter for each resonance of each note.
    /// </summary>
    public Table(double hz, Func<int, double> overtone, Func<double, double> body)
    {
        float[] cycle = Cycle((int)Math.Min(MaxOvertones, 0.45 * Samples.Rate / hz), h => overtone(h) * body(h * hz), 0.37);
        Divide(cycle, (float)Math.Sqrt(cycle.Average(x => x * x)) * 2.2f);
        Array.Fill(_octaves, cycle);
    }

    /// <summary>
    /// The wave at a phase. A whole number counts the cycle from 0 to 2^32 and starts over by itself: the quickest way round.
    /// </summary>
    public static float Read(float[] table, uint phase)
    {
        ref float at = ref Unsafe.Add(ref MemoryMarshal.GetArrayDataReference(table), phase >> 21);      // 11 bits: never beyond the table
        return at + (phase & 0x1FFFFF) * (1f / 0x200000) * (Unsafe.Add(ref at, 1) - at);
    }

    public static uint Phase(double cycles) => (uint)(long)((cycles - Math.Floor(cycles)) * 4294967296.0);

    /// <summary>The table for a tone of this pitch.</summary>
    public float[] For(float hz)
    {
        int octave = 0;
        while (octave < Octaves - 1 && hz * (MaxOvertones >> octave) > 0.46f * Samples.Rate)
            octave++;
        return _octaves[octave];
    }

    private static float[] Cycle(int overtones, Func<int, double> overtone, double spread)
    {
        var sum = new double[Size + 2];
        for (int h = 1; h <= overtones; h++)
        {
            double level = overtone(h);
            if (level == 0)
                continue;
            double step = 2 * Math.PI * h / Size, cos = Math.Cos(step), sin = Math.Sin(step);
            double x = Math.Cos(spread * h * h), y = Math.Sin(spread * h * h);
            for (int i = 0; i < sum.Length; i++)
            {
                sum[i] += level * y;
                (x, y) = (x * cos - y * sin, x * sin + y * cos);
            }
        }
        return Array.ConvertAll(sum, value => (float)value);
    }

    private static void Divide(float[] cycle, float by)
    {
        for (int i = 0; i < cycle.Length; i++)
            cycle[i] /= by;
    }
}
