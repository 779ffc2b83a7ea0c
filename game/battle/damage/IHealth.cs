using Orvane.Core;

public interface IHealth : IKillable
{
    event Action<HealthChangedEventArgs>? HealthChanged;

    /// <summary>Maximum health before modifiers.</summary>
    float RawMaxHealth { get; }

    float MaxHealth { get; }
    float CurrentHealth { get; }

    /// <summary>Added to the raw maximum before scaling.</summary>
    ExtraValuesCollection BaseMaxHealthAdder { get; }

    ExtraValuesCollection MaxHealthScaler { get; }

    /// <summary>Added after scaling.</summary>
    ExtraValuesCollection ExtraMaxHealthAdder { get; }
}
