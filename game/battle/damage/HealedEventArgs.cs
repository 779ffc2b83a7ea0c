public readonly record struct HealedEventArgs(IHealable Healable, float HealAmount, bool IsResurrected, object? Healer);
