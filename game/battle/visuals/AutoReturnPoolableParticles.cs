/// <summary>Pooled effect that returns to its pool when no particles are left.</summary>
public sealed class AutoReturnPoolableParticles : Component, IPoolable
{
    private const float CheckEvery = 1;             // seconds

    private bool _autoReturnWithDelay;
    private float _returnDelay;
    private Action? _onStop;

    /// <summary>Only the first is played and stopped directly. The effect returns to its pool when none of them has living particles.</summary>
    public required Particles[] particles { get; init; }

    /// <summary>Stops the effect after a delay in seconds, which is counted once per second: 2.5 seconds end after 2 to 3 seconds.</summary>
    public void AutoReturnWithDelay(float delay) => (_returnDelay, _autoReturnWithDelay) = (delay, true);

    /// <param name="onStop">Called whenever the effect is stopped.</param>
    public void Play(Action? onStop = null)
    {
        _onStop = onStop;
        particles[0].Play();
    }

    /// <summary>Stops emitting. Living particles play to their end.</summary>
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
