using System.Diagnostics;

namespace Engine.Render;

/// <summary>Durations of the last frame's passes. Measuring waits for the GPU after each pass, so it is off during play.</summary>
public sealed class PassTimes
{
    private readonly double[] _milliseconds = new double[Enum.GetValues<Pass>().Length];
    private long _mark;

    internal PassTimes() { }

    public bool IsOn { get; set; }

    public double this[Pass pass] => _milliseconds[(int)pass];

    internal void Begin()
    {
        if (!IsOn)
            return;
        Gl.Finish();
        Array.Clear(_milliseconds);
        _mark = Stopwatch.GetTimestamp();
    }

    internal void End(Pass pass)
    {
        if (!IsOn)
            return;
        Gl.Finish();
        _milliseconds[(int)pass] += Stopwatch.GetElapsedTime(_mark).TotalMilliseconds;
        _mark = Stopwatch.GetTimestamp();
    }
}
