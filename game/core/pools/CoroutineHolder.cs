namespace Orvane.Pooling;

/// <summary>Runs the delayed returns of one pool, at most one per object.</summary>
public sealed class CoroutineHolder : Component
{
    private record struct Timer(int Key, float RemainingTime, Action Action, bool UseUnscaledTime);

    private readonly HashSet<int> _timersId = [];
    private readonly List<Timer> _timers = [];

    /// <summary>Ignored while another call with the same key is pending.</summary>
    public void AddTimer(int key, Action callback, float delay, bool useUnscaledTime)
    {
        if (_timersId.Add(key))
            _timers.Add(new Timer(key, delay, callback, useUnscaledTime));
    }

    public void DelayedCall(int key, Action callback, float delay) => AddTimer(key, callback, delay, useUnscaledTime: false);

    public void DelayedUnscaledCall(int key, Action callback, float delay) => AddTimer(key, callback, delay, useUnscaledTime: true);

    public void CancelCall(int key)
    {
        if (!_timersId.Remove(key))
            return;
        int index = 0;
        while (_timers[index].Key != key)
            index++;
        RemoveAt(index);
    }

    public void CancelAll()
    {
        _timersId.Clear();
        _timers.Clear();
    }

    protected override void OnUpdate()
    {
        float scaled = Clock.Delta;
        float unscaled = Clock.RealDelta;
        for (int i = 0; i < _timers.Count; i++)
        {
            Timer timer = _timers[i];
            timer.RemainingTime -= timer.UseUnscaledTime ? unscaled : scaled;
            if (timer.RemainingTime > 0)
            {
                _timers[i] = timer;
                continue;
            }

            RemoveAt(i--);              // the last entry has moved to this index and must still be updated in this frame
            _timersId.Remove(timer.Key);
            try
            {
                timer.Action();
            }
            catch (Exception exception)
            {
                Game.Current.Log.Error(Path, exception);
            }
        }
    }

    private void RemoveAt(int index)
    {
        _timers[index] = _timers[^1];
        _timers.RemoveAt(_timers.Count - 1);
    }
}
