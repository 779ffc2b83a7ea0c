public readonly record struct HealthChangedEventArgs(IHealth Sender, float OldValue, float NewValue);
