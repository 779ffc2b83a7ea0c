using System.Collections.Concurrent;

namespace Engine.Audio.Synthesis;

/// <summary>
/// Lends buffers to the waves of one sound, and takes all of them back at the end. A track needs some gigabytes in total,
/// which the garbage collector would otherwise have to clean up during the game.
/// Open it before rendering, and copy the result before closing it.
/// </summary>
public sealed class SampleBuffers : IDisposable
{
    private const int MaxKept = 1 << 22;           // samples, which is 16 MB

    private static readonly ConcurrentBag<SampleBuffers> s_closed = [];

    [ThreadStatic] private static SampleBuffers? s_mine;

    private readonly List<float[]> _free = [];
    private readonly List<float[]> _lent = [];

    private SampleBuffers() { }

    /// <summary>Opens one for this thread. Returns null inside an open one, which is used instead.</summary>
    public static SampleBuffers? Open()
    {
        if (s_mine is not null)
            return null;
        return s_mine = s_closed.TryTake(out SampleBuffers? buffers) ? buffers : new SampleBuffers();
    }

    /// <summary>Frees the memory when there is nothing more to render.</summary>
    public static void FreeMemory() => s_closed.Clear();

    /// <summary>Returns a buffer of at least this length, filled with zeros.</summary>
    internal static float[] Lend(int length)
    {
        if (s_mine is not { } buffers)
            return new float[length];
        float[]? memory = null;
        foreach (float[] free in buffers._free)
        {
            if (free.Length >= length && free.Length < (memory?.Length ?? int.MaxValue))
                memory = free;
        }
        if (memory is not null && memory.Length <= 4 * length + 65536)
        {
            buffers._free.Remove(memory);
            Array.Clear(memory, 0, length);
        }
        else
        {
            memory = new float[length + length / 4];
        }
        buffers._lent.Add(memory);
        return memory;
    }

    public void Dispose()
    {
        _free.AddRange(_lent);
        _lent.Clear();
        for (int kept = _free.Sum(memory => memory.Length); kept > MaxKept; _free.RemoveAt(0))
            kept -= _free[0].Length;
        s_mine = null;
        s_closed.Add(this);
    }
}
