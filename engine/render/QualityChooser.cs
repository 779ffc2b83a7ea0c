using System.Diagnostics;

namespace Engine.Render;

/// <summary>Finds out what the machine can draw, by the first frames that it draws. Later it leaves the quality alone.</summary>
internal sealed class QualityChooser
{
    private const int Warming = 8, Measured = 9;

    /// <summary>In milliseconds. Slower than this is not smooth; faster than the other leaves room for more.</summary>
    private const double TooSlow = 32, Easy = 5;

    private readonly double[] _times = new double[Measured];
    private int _frame;
    private long _begin;
    private bool _isDone, _hasGrown;

    public Quality Chosen { get; private set; } = Quality.Medium;

    public void BeginFrame()
    {
        if (_isDone)
            return;
        Gl.Finish();
        _begin = Stopwatch.GetTimestamp();
    }

    public void EndFrame()
    {
        if (_isDone || _frame++ < Warming)
            return;
        Gl.Finish();
        _times[_frame - Warming - 1] = Stopwatch.GetElapsedTime(_begin).TotalMilliseconds;
        if (_frame < Warming + Measured)
            return;
        Array.Sort(_times);
        Judge(_times[Measured / 2]);
        _frame = 0;
    }

    private void Judge(double milliseconds)
    {
        int now = IndexOf(Chosen), next = milliseconds > TooSlow ? now - 1 : milliseconds < Easy ? now + 1 : now;
        next = Math.Clamp(next, 0, Quality.All.Count - 1);
        // What has grown and become too slow steps back once, and stays there.
        _isDone = next == now || (_hasGrown && next < now);
        _hasGrown = next > now;
        Chosen = Quality.All[next];
    }

    private static int IndexOf(Quality quality)
    {
        int index = 0;
        while (Quality.All[index] != quality)
            index++;
        return index;
    }
}
