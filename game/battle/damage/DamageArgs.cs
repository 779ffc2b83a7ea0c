/// <summary>One hit, on its way from whatever deals it to whatever takes it.</summary>
/// <param name="Damage">Never negative.</param>
/// <param name="HitPoint">In the world.</param>
/// <param name="HitDirection">Of any length.</param>
/// <param name="Power">How hard it pushes.</param>
/// <param name="IsExplosionDamage">It hurts everything in an area.</param>
/// <param name="Damager">Who dealt it: a shot, a weapon, a unit or a scene object. An explosion names nobody.</param>
public readonly record struct DamageArgs(
    float Damage, Vector3 HitPoint, Vector3 HitDirection, float Power, bool IsExplosionDamage, object? Damager)
{
    public DamageArgs(float damage, Vector3 hitPoint) : this(damage, hitPoint, default, 0, false, null) { }

    /// <summary>Something that the dealer is, or has beside it on its object.</summary>
    public bool TryGetComponentOnDamager<T>([System.Diagnostics.CodeAnalysis.NotNullWhen(true)] out T? component) where T : class
    {
        component = Damager as T ?? (Damager as EngineObject)?.Object.Get<T>();
        return component is not null;
    }
}
