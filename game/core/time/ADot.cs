namespace Orvane.Core.Dot;

/// <summary>Base class of effects that deal damage immediately and then over time.</summary>
/// <remarks>Only calculates the damage. The owner applies it in a handler of <see cref="DamageTick"/>.</remarks>
public abstract class ADot : IDotCompatible, IDisposable
{
    public readonly record struct TickArgs(float damage);

    public readonly record struct StartArgs(float duration);

    public readonly record struct EndArgs(bool isCancelled);

    /// <summary>Parameters of an application before it takes effect. Handlers of <see cref="Validate"/> can change them.</summary>
    public sealed class ValidationArgs
    {
        public float callerDration;
        public float targetDuration;
        public bool canStart;
    }

    private readonly DotMultipleActivationType _activationType;
    private TickTimer? _timer;

    protected ADot(Action<TickArgs>? onDamageTick, DotMultipleActivationType activationType)
    {
        DamageTick += onDamageTick;
        _activationType = activationType;
    }

    public event Action<TickArgs>? DamageTick;

    /// <summary>Raised when the effect starts.</summary>
    public event Action<StartArgs>? Starts;

    /// <summary>Raised when the effect is applied again while it is running.</summary>
    public event Action<StartArgs>? Updated;

    public event Action<EndArgs>? Ends;
    public event Action<ValidationArgs>? Validate;

    /// <summary>Damage per second. Set by each application, and used for each tick.</summary>
    public float DamagePerSecond { get; set; } = 10;

    /// <summary>Immediate damage.</summary>
    public float ImposeDamage { get; set; }

    /// <summary>Seconds between two ticks. A change applies from the next start.</summary>
    public float TickRate { get; set; } = 0.25f;

    public Func<float>? TimeScaler { get; set; }

    public bool IsActive => _timer is { IsAlive: true };
    public float RemaningDuration => _timer?.RemainingDuration ?? 0;
    public float ElapsedDuration => _timer?.ElapsedDuration ?? 0;

    /// <returns>False if the application was rejected. Nothing has changed then.</returns>
    public bool TryStart(float duration, float damagePerSecond, float imposeDamage)
    {
        ValidationArgs application = ValidateApplication(duration);
        if (!application.canStart)
            return false;

        DamagePerSecond = damagePerSecond;
        ImposeDamage = imposeDamage;
        if (_timer is { IsAlive: true })
        {
            _timer.Duration = application.targetDuration;
            Updated?.Invoke(new StartArgs(application.targetDuration));
        }
        else
        {
            Starts?.Invoke(new StartArgs(duration));
            StartTimer(duration);
        }
        DamageTick?.Invoke(new TickArgs(ImposeDamage));
        return true;
    }

    public void Stop() => _timer?.Stop();

    public void Dispose()
    {
        GC.SuppressFinalize(this);
        Stop();
    }

    private ValidationArgs ValidateApplication(float duration)
    {
        var application = new ValidationArgs { callerDration = duration, targetDuration = duration, canStart = true };
        if (_timer is { IsAlive: true })
        {
            switch (_activationType)
            {
                case DotMultipleActivationType.Ignore:
                    application.canStart = false;
                    break;
                case DotMultipleActivationType.AddDuration:
                    application.targetDuration = _timer.Duration + duration;
                    break;
                case DotMultipleActivationType.MaxDuration or DotMultipleActivationType.NewDuration:
                    break;
                default:
                    throw new NotImplementedException(_activationType.ToString());
            }
        }
        Validate?.Invoke(application);
        return application;
    }

    private void StartTimer(float duration)
    {
        _timer = new TickTimer(duration, TickRate, TimeScaler);
        _timer.Tick += tick => DamageTick?.Invoke(new TickArgs(DamagePerSecond * tick.scaledTickRate));
        _timer.Ends += () => Ends?.Invoke(new EndArgs(isCancelled: false));
        _timer.Canceled += () => Ends?.Invoke(new EndArgs(isCancelled: true));
        _timer.Start();
    }
}
