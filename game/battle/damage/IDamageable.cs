public interface IDamageable : IKillable
{
    /// <summary>Raised after each hit, with the damage that was applied.</summary>
    event Action<DamageArgs>? DamageTaken;

    /// <summary>Raised before each hit is applied. Handlers can change the damage.</summary>
    IOrderableEvent<DamageValidationEventArgs> DamageValidation { get; }

    void TakeDamage(DamageArgs args);
}
