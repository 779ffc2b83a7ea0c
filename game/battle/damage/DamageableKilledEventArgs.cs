/// <summary>Arguments of a death event.</summary>
/// <param name="IDamageable">Object that died.</param>
/// <param name="DamageArgs">The lethal hit. Null if the object was killed without one.</param>
public readonly record struct DamageableKilledEventArgs(IDamageable IDamageable, DamageArgs? DamageArgs)
{
    public bool IsKilledByDamage => DamageArgs is not null;
}
