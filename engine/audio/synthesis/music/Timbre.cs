using System.Collections.Concurrent;

namespace Engine.Audio.Synthesis;

/// <summary>The tone of an instrument with the resonances of its body. The table of each pitch is cached.</summary>
/// <param name="overtone">Returns the level of overtone h.</param>
/// <param name="peaks">Resonances: frequency in hertz, decibels, and width in octaves.</param>
public sealed class Timbre(Func<int, double> overtone, params (double Hz, double Decibels, double Width)[] peaks)
{
    private readonly ConcurrentDictionary<int, Table> _tables = [];

    public Table At(double hz) => _tables.GetOrAdd((int)Math.Round(hz * 10), _ => new Table(hz, overtone, Body));

    private double Body(double hz)
    {
        double decibels = peaks.Sum(peak => peak.Decibels * Math.Exp(-0.5 * Math.Pow(Math.Log2(hz / peak.Hz) / peak.Width, 2)));
        return Math.Pow(10, decibels / 20);
    }
}
