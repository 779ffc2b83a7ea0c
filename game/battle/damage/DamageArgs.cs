/// <summary>Parameters of one hit.</summary>
/// <param name="Damage">Never negative.</param>
/// <param name="HitPoint">Position of the hit in the world.</param>
/// <param name="HitDirection">Any length.</param>
/// <param name="Power">Strength of the push.</param>
/// <param name="IsExplosionDamage">True if the hit comes from damage to an area.</param>
/// <param name="Damager">Projectile that dealt the damage, or one of its extensions. Null for all other damage.</param>
public readonly record struct DamageArgs(
    float Damage, Vector3 HitPoint, Vector3 HitDirection, float Power, bool IsExplosionDamage, object? Damager)
{
    public DamageArgs(float damage, Vector3 hitPoint) : this(damage, hitPoint, default, 0, false, null) { }

    /// <summary>Finds a component of type <typeparamref name="T"/>: the damager itself, or one on the same object.</summary>
    public bool TryGetComponentOnDamager<T>([System.Diagnostics.CodeAnalysis.NotNullWhen(true)] out T? component) where T : class
    {
        component = Damager as T ?? (Damager as EngineObject)?.Object.Get<T>();
        return component is not null;
    }
}
