/// <summary>Explosions that still have targets left. Finished ones are reused.</summary>
internal sealed class RunningBlasts<T> where T : IBlast, new()
{
    private readonly List<(T Blast, long Frame)> _running = [];         // with the frame in which it started
    private readonly Stack<T> _finished = [];

    /// <summary>Returns an unused explosion, to be initialised and started.</summary>
    public T GetOrCreate() => _finished.Count > 0 ? _finished.Pop() : new T();

    /// <summary>Damages the first targets immediately.</summary>
    public void Start(T blast)
    {
        if (blast.Continue())
            _running.Add((blast, Game.Current.Clock.Frame));
        else
            _finished.Push(blast);
    }

    /// <summary>Call once per frame.</summary>
    public void Continue()
    {
        for (int i = 0; i < _running.Count; i++)
        {
            (T blast, long frame) = _running[i];
            if (frame == Game.Current.Clock.Frame || blast.Continue())
                continue;
            _finished.Push(blast);
            _running.RemoveAt(i--);
        }
    }
}
