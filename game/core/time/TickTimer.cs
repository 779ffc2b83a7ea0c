namespace Orvane.Core.Dot.TickTimers;

/// <summary>Counts up to its duration and ticks on the way, once or over and over. All of them advance together, once a frame.</summary>
/// <remarks>They go with the scene in which they were started, without a word.</remarks>
/// <param name="duration">In seconds. With 0, and a tick rate of 0, a looped timer ticks once a frame.</param>
/// <param name="tickRate">Seconds from tick to tick.</param>
/// <param name="timeScaler">How fast time passes for it, asked every frame.</param>
public sealed class TickTimer(float duration, float tickRate, Func<float>? timeScaler = null)
{
    /// <param name="tickNumber">From 1. Laps don't reset it.</param>
    /// <param name="scaledTickRate">How much of the timer's time this tick stands for.</param>
    public readonly record struct TickArgs(int tickNumber, float scaledTickRate);

    /// <summary>Advances all timers.</summary>
    private sealed class TickEffectsHolder : SceneSingleton<TickEffectsHolder>
    {
        protected override void OnUpdate()
        {
            float scaled = Clock.Delta;
            float unscaled = Clock.RealDelta;
            int count = s_effects.Count;        // those started meanwhile begin with the next frame
            for (int i = 0; i < count; i++)
            {
                TickTimer timer = s_effects[i];
                try
                {
                    timer.Update(timer.UseUnscaledTime ? unscaled : scaled);
                }
                catch (Exception exception)
                {
                    Game.Current.Log.Error("A tick timer", exception);
                }
            }
            s_effects.RemoveAll(static timer => !timer.IsAlive);
        }

        protected override void OnRemoved() => s_effects.Clear();
    }

    private static readonly List<TickTimer> s_effects = [];

    // Doubles: floats would lose the last tick of a long run now and then.
    private double _tickTimer;
    private double _elapsedLifetime;
    private int _tickNumber;

    static TickTimer() => Statics.ResetWith(s_effects.Clear);

    /// <summary>A run or a lap begins. Raised again in each frame until some of its time has passed.</summary>
    public event Action? FirstTick;

    public event Action<TickArgs>? Tick;

    /// <summary>The duration is over, of every lap too.</summary>
    public event Action? Ends;

    /// <summary><see cref="Stop"/> came before the end.</summary>
    public event Action? Canceled;

    /// <summary>It no longer runs, for whatever reason.</summary>
    public event Action? Stopped;

    public float Duration { get; set; } = duration;
    public float TickRate { get; set; } = tickRate;

    /// <summary>Runs on real time, also in a pause.</summary>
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

    /// <summary>For a fresh timer: one that has run is not started again.</summary>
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

        // First the ticks, those beyond the end included, then the end. A handler may stop it at any of them.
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
