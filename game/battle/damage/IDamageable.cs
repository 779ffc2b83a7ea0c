public interface IDamageable : IKillable
{
    /// <summary>Raised after each hit, with its validated damage. The health may have lost more or less.</summary>
    event Action<DamageArgs>? DamageTaken;

    /// <summary>Raised before each hit is applied. Handlers can change the damage.</summary>
    IOrderableEvent<DamageValidationEventArgs> DamageValidation { get; }

    void TakeDamage(DamageArgs args);
}
