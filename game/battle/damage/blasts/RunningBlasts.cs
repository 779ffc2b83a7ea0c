/// <summary>The blasts that have not reached everybody yet. Those that are over are used again.</summary>
internal sealed class RunningBlasts<T> where T : IBlast, new()
{
    private readonly List<(T Blast, long Frame)> _running = [];         // with the frame in which it began
    private readonly Stack<T> _finished = [];

    /// <summary>One to be set up and started.</summary>
    public T GetOrCreate() => _finished.Count > 0 ? _finished.Pop() : new T();

    /// <summary>The first are hurt at once.</summary>
    public void Start(T blast)
    {
        if (blast.Continue())
            _running.Add((blast, Game.Current.Clock.Frame));
        else
            _finished.Push(blast);
    }

    /// <summary>Once a frame.</summary>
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
