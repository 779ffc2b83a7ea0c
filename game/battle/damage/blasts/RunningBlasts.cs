/// <summary>Explosions that still have targets left. Finished ones are reused.</summary>
internal sealed class RunningBlasts<T> where T : IBlast, new()
{
    private readonly List<(T Blast, long Step)> _running = [];          // with the physics step in which it started
    private readonly Stack<T> _finished = [];

    /// <summary>Returns an unused explosion, to be initialised and started.</summary>
    public T GetOrCreate() => _finished.Count > 0 ? _finished.Pop() : new T();

    /// <summary>Damages the first targets immediately.</summary>
    public void Start(T blast)
    {
        if (blast.Continue())
            _running.Add((blast, Game.Current.Clock.Step));
        else
            _finished.Push(blast);
    }

    /// <summary>Call once per physics step, because the frame rate differs between screens.</summary>
    public void Continue()
    {
        for (int i = 0; i < _running.Count; i++)
        {
            (T blast, long step) = _running[i];
            if (step == Game.Current.Clock.Step || blast.Continue())
                continue;
            _finished.Push(blast);
            _running.RemoveAt(i--);
        }
    }
}
