namespace Orvane.Core.Dot.TickTimers;

/// <summary>Timer with ticks, which runs once or in a loop. All timers are updated once per frame.</summary>
/// <remarks>Timers end with the scene in which they were started, without raising an event.</remarks>
/// <param name="duration">Seconds. With a duration and tick rate of 0, a looped timer ticks once per frame.</param>
/// <param name="tickRate">Seconds between two ticks.</param>
/// <param name="timeScaler">Returns the factor on the timer's speed. Called in every frame.</param>
public sealed class TickTimer(float duration, float tickRate, Func<float>? timeScaler = null)
{
    /// <param name="tickNumber">Starts at 1 and continues in all loops.</param>
    /// <param name="scaledTickRate">Seconds of the timer that this tick covers.</param>
    public readonly record struct TickArgs(int tickNumber, float scaledTickRate);

    /// <summary>Updates all timers.</summary>
    private sealed class TickEffectsHolder : SceneSingleton<TickEffectsHolder>
    {
        protected override void OnUpdate()
        {
            float scaled = Clock.Delta;
            float unscaled = Clock.RealDelta;
            int count = s_effects.Count;        // timers started meanwhile begin in the next frame
            for (int i = 0; i < count; i++)
            {
                TickTimer timer = s_effects[i];
                try
                {
                    timer.Update(timer.UseUnscaledTime ? unscaled : scaled);
                }
                catch (Exception exception)
                {
                    Game.Current.Log.Error("Updating a tick timer", exception);
                }
            }
            s_effects.RemoveAll(static timer => !timer.IsAlive);
        }

        protected override void OnRemoved() => s_effects.Clear();
    }

    private static readonly List<TickTimer> s_effects = [];

    // With floats, rounding errors could lose the last tick of a long run.
    private double _tickTimer;
    private double _elapsedLifetime;
    private int _tickNumber;

    static TickTimer() => Statics.ResetWith(s_effects.Clear);

    /// <summary>Raised when a run or loop starts. Repeated in each frame until some of its time has passed.</summary>
    public event Action? FirstTick;

    public event Action<TickArgs>? Tick;

    /// <summary>Raised at the end of the duration, in every loop.</summary>
    public event Action? Ends;

    /// <summary>Raised when <see cref="Stop"/> is called before the end.</summary>
    public event Action? Canceled;

    /// <summary>Raised when the timer no longer runs, whatever the reason.</summary>
    public event Action? Stopped;

    public float Duration { get; set; } = duration;
    public float TickRate { get; set; } = tickRate;

    /// <summary>True: uses real time, which continues during a pause.</summary>
    public bool UseUnscaledTime { get; set; }

    public bool IsLooped { get; set; }
    public bool IsAlive { get; private set; }

    public float ElapsedDuration => (float)_elapsedLifetime;

    public float RemainingDuration
    {
        get => Duration - ElapsedDuration;
        set => _elapsedLifetime = Duration - value;
    }

    public static TickTimer StartNew(
        float duration,
        float tickRate,
        bool isLooped = false,
        Func<float>? timeScaler = null,
        Action<TickArgs>? onTick = null,
        Action? onComplete = null)
    {
        var timer = new TickTimer(duration, tickRate, timeScaler) { IsLooped = isLooped };
        timer.Tick += onTick;
        timer.Ends += onComplete;
        timer.Start();
        return timer;
    }

    /// <summary>Can be called only once per timer.</summary>
    public void Start()
    {
        IsAlive = true;
        if (TickEffectsHolder.Instance is null)
            Game.Current.Scenes.Active.Add(nameof(TickEffectsHolder), o => o.Add(new TickEffectsHolder()));
        s_effects.Add(this);
    }

    public void Stop()
    {
        if (!IsAlive)
            return;
        IsAlive = false;
        Canceled?.Invoke();
        Stopped?.Invoke();
    }

    public void Update(float deltaTime)
    {
        if (!IsAlive)
            return;
        if (_elapsedLifetime <= 0)
            FirstTick?.Invoke();
        deltaTime *= timeScaler?.Invoke() ?? 1;
        _tickTimer += deltaTime;
        _elapsedLifetime += deltaTime;

        // First all due ticks, including those after the end, then the end. Each handler may stop the timer.
        for (int due = TakeDueTicks(); due > 0 && IsAlive; due--)
            Tick?.Invoke(new TickArgs(++_tickNumber, TickRate));
        if (IsAlive && _elapsedLifetime >= Duration)
            End();
    }

    private int TakeDueTicks()
    {
        if (_tickTimer < TickRate)
            return 0;
        if (TickRate < 1e-6f)
            return 1;
        int due = (int)(_tickTimer / TickRate);
        _tickTimer -= due * (double)TickRate;
        return due;
    }

    private void End()
    {
        IsAlive = IsLooped;
        Ends?.Invoke();
        if (IsAlive)
            _elapsedLifetime = 0;
        else
            Stopped?.Invoke();
    }
}
