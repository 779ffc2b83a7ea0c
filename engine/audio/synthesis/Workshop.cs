namespace Engine.Audio.Synthesis;

/// <summary>
/// Lends memory to the waves of one sound and takes it all back when the sound is done. A track passes some gigabytes through
/// such waves; without this the garbage collector would have to follow, in the middle of the game.
/// Whoever renders opens a workshop and copies the result out before closing it.
/// </summary>
public sealed class Workshop : IDisposable
{
    private const int MostKept = 24;

    [ThreadStatic] private static Workshop? s_mine;

    private readonly List<float[]> _free = [];
    private readonly List<float[]> _lent = [];
    private bool _isOpen;

    /// <summary>Opens this thread's workshop. Null inside an open one, which goes on to lend.</summary>
    public static Workshop? Open()
    {
        s_mine ??= new Workshop();
        if (s_mine._isOpen)
            return null;
        s_mine._isOpen = true;
        return s_mine;
    }

    /// <summary>Silence, at least so long.</summary>
    internal static float[] Lend(int length)
    {
        if (s_mine is not { _isOpen: true } shop)
            return new float[length];
        float[]? memory = null;
        foreach (float[] free in shop._free)
        {
            if (free.Length >= length && free.Length < (memory?.Length ?? int.MaxValue))
                memory = free;
        }
        if (memory is not null && memory.Length <= 4 * length + 65536)
        {
            shop._free.Remove(memory);
            Array.Clear(memory, 0, length);
        }
        else
        {
            memory = new float[length + length / 4];
        }
        shop._lent.Add(memory);
        return memory;
    }

    public void Dispose()
    {
        _free.AddRange(_lent);
        _lent.Clear();
        if (_free.Count > MostKept)
            _free.RemoveRange(0, _free.Count - MostKept);
        _isOpen = false;
    }
}
