public interface IDamageable : IKillable
{
    /// <summary>After each hit, with what it really took.</summary>
    event Action<DamageArgs>? DamageTaken;

    /// <summary>Here a hit can be changed before it lands.</summary>
    IOrderableEvent<DamageValidationEventArgs> DamageValidation { get; }

    void TakeDamage(DamageArgs args);
}
