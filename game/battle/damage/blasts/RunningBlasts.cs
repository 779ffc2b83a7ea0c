/// <summary>The blasts that have not reached everybody yet. Those that are over are used again.</summary>
internal sealed class RunningBlasts<T> where T : IBlast, new()
{
    private readonly List<(T Blast, long Frame)> _running = [];         // with the frame in which it began
    private readonly Stack<T> _over = [];

    /// <summary>One to be set up and started.</summary>
    public T Take() => _over.Count > 0 ? _over.Pop() : new T();

    /// <summary>The first are hurt at once.</summary>
    public void Start(T blast)
    {
        if (blast.GoOn())
            _running.Add((blast, Game.Current.Clock.Frame));
        else
            _over.Push(blast);
    }

    /// <summary>Once a frame.</summary>
    public void GoOn()
    {
        for (int i = 0; i < _running.Count; i++)
        {
            (T blast, long frame) = _running[i];
            if (frame == Game.Current.Clock.Frame || blast.GoOn())
                continue;
            _over.Push(blast);
            _running.RemoveAt(i--);
        }
    }
}
