namespace Orvane.Core.Dot;

/// <summary>Effect that deals damage over time.</summary>
public interface IDotCompatible
{
    event Action<ADot.TickArgs>? DamageTick;
    event Action<ADot.StartArgs>? Starts;
    event Action<ADot.StartArgs>? Updated;
    event Action<ADot.EndArgs>? Ends;

    float ImposeDamage { get; }
    float DamagePerSecond { get; }
    float RemaningDuration { get; }
    float ElapsedDuration { get; }
    bool IsActive { get; }

    bool TryStart(float duration, float damagePerSecond, float imposeDamage);
    void Stop();
}
