using Orvane.Core;

public interface IHealth : IKillable
{
    event Action<HealthChangedEventArgs>? HealthChanged;

    /// <summary>Without anybody's modifiers.</summary>
    float RawMaxHealth { get; }

    float MaxHealth { get; }
    float CurrentHealth { get; }

    /// <summary>Added to the raw maximum before it is scaled.</summary>
    ExtraValuesCollection BaseMaxHealthAdder { get; }

    ExtraValuesCollection MaxHealthScaler { get; }

    /// <summary>Added after it is scaled.</summary>
    ExtraValuesCollection ExtraMaxHealthAdder { get; }
}
