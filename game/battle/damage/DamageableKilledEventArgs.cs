/// <summary>A death.</summary>
/// <param name="IDamageable">Who died.</param>
/// <param name="DamageArgs">The hit that did it. None when it was killed outright.</param>
public readonly record struct DamageableKilledEventArgs(IDamageable IDamageable, DamageArgs? DamageArgs)
{
    public bool IsKilledByDamage => DamageArgs is not null;
}
