using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Engine.Audio.Synthesis;

/// <summary>
/// One cycle of a waveform, stored once per octave with only the overtones that the sample rate can represent, so that no
/// pitch causes aliasing. A table is defined by the level of each overtone.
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

    /// <summary>Bowed strings.</summary>
    public static readonly Table Bowed = new(h => h == 1 ? 0.7 : Math.Pow(h, -0.95) * (h % 7 == 0 ? 0.4 : 1));

    /// <summary>A soft, hollow tone, for flutes and leads.</summary>
    public static readonly Table Flute = new(h => h switch { 1 => 1, 2 => 0.22, 3 => 0.12, 4 => 0.03, 5 => 0.015, _ => 0 });

    /// <summary>Vocal folds, without the resonances of throat and mouth.</summary>
    public static readonly Table Folds = new(h => Math.Pow(h, -0.9));

    /// <summary>Bass that is also audible on small loudspeakers.</summary>
    public static readonly Table Round = new(h => h switch { 1 => 1, 2 => 0.35, 3 => 0.16, 4 => 0.06, 5 => 0.03, _ => 0 });

    /// <summary>A sawtooth with mixed phases, which sounds the same but has lower peaks.</summary>
    public static readonly Table Growl = new(h => 1.0 / h, 0.37);

    /// <param name="overtone">Returns the level of overtone h.</param>
    /// <param name="spread">Mixes the phases, for lower peaks at the same volume.</param>
    public Table(Func<int, double> overtone, double spread = 0)
    {
        for (int octave = 0; octave < Octaves; octave++)
            _octaves[octave] = Cycle(MaxOvertones >> octave, overtone, spread);
        float loudest = _octaves[0].Max(MathF.Abs);
        foreach (float[] cycle in _octaves)
            Divide(cycle, loudest);
    }

    /// <summary>
    /// A table for a single pitch, with the resonances of an instrument's body already applied
    /// (<paramref name="body"/>: level at a frequency). Saves one filter per resonance and note.
    /// </summary>
    public Table(double hz, Func<int, double> overtone, Func<double, double> body)
    {
        float[] cycle = Cycle((int)Math.Min(MaxOvertones, 0.45 * Samples.Rate / hz), h => overtone(h) * body(h * hz), 0.37);
        Divide(cycle, (float)Math.Sqrt(cycle.Average(x => x * x)) * 2.2f);
        Array.Fill(_octaves, cycle);
    }

    /// <summary>
    /// Returns the sample at a phase. The whole range of the integer is one cycle, so it wraps around without a test.
    /// </summary>
    public static float Read(float[] table, uint phase)
    {
        ref float at = ref Unsafe.Add(ref MemoryMarshal.GetArrayDataReference(table), phase >> 21);      // the upper 11 bits, so it is always inside the table
        return at + (phase & 0x1FFFFF) * (1f / 0x200000) * (Unsafe.Add(ref at, 1) - at);
    }

    public static uint Phase(double cycles) => (uint)(long)((cycles - Math.Floor(cycles)) * 4294967296.0);

    /// <summary>Returns the table for a pitch.</summary>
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
