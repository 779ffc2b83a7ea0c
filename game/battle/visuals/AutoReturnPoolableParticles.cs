using Orvane.Pooling;

/// <summary>An effect from a pool that goes back by itself once nothing of it is left to be seen.</summary>
public sealed class AutoReturnPoolableParticles : Component, IPoolable
{
    private const float CheckEvery = 1;             // seconds

    private bool _autoReturnWithDelay;
    private float _returnDelay;
    private Action? _onStop;

    /// <summary>The first is the one that plays. It goes back when none of them has anything in the air.</summary>
    public required Particles[] particles { get; init; }

    /// <summary>Stops it by itself. The delay counts in whole seconds.</summary>
    public void AutoReturnWithDelay(float delay) => (_returnDelay, _autoReturnWithDelay) = (delay, true);

    /// <param name="onStop">Called each time that it is stopped.</param>
    public void Play(Action? onStop = null)
    {
        _onStop = onStop;
        particles[0].Play();
    }

    /// <summary>What is in the air plays out.</summary>
    public void Stop()
    {
        particles[0].Stop();
        _onStop?.Invoke();
    }

    public void InitOnGotFromPool() { }

    public void DisposeOnReturnedToPool() => _autoReturnWithDelay = false;

    protected override void OnShown() => StartRoutine(Watch());

    private IEnumerator<Wait> Watch()
    {
        while (true)
        {
            yield return Wait.Seconds(CheckEvery);
            _returnDelay -= CheckEvery;
            if (_autoReturnWithDelay && _returnDelay <= 0)
                Stop();
            if (!Array.Exists(particles, static effect => effect.IsAlive))
                ObjectPools.Return(this);
        }
    }
}
