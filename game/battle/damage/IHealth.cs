public interface IHealth : IKillable
{
    event Action<HealthChangedEventArgs>? HealthChanged;

    /// <summary>Maximum health before modifiers.</summary>
    float RawMaxHealth { get; }

    float MaxHealth { get; }
    float CurrentHealth { get; }

    /// <summary>Modifiers that are added to the raw maximum before scaling.</summary>
    ExtraValuesCollection BaseMaxHealthAdder { get; }

    ExtraValuesCollection MaxHealthScaler { get; }

    /// <summary>Modifiers that are added after scaling.</summary>
    ExtraValuesCollection ExtraMaxHealthAdder { get; }
}
