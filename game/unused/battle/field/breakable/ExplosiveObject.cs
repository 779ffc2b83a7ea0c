/// <summary>Object that can explode and damage enemies, such as a fuel barrel.</summary>
public sealed class ExplosiveObject : Component
{
    private const float EffectLength = 4;

    public required Template explosionEffect { get; init; }
    public required float power { get; init; }
    public required float explosionRadius { get; init; }
    public required float damage { get; init; }

    /// <summary>
    /// The object is destroyed last, because its position places both the damage and the effect.
    /// The effect comes from a pool and returns there by itself after its 4 seconds.
    /// </summary>
    public void Explode()
    {
        EnemyManager.Instance!.Explosion(power, Transform.Position, explosionRadius, damage);
        ObjectPools.WithInit(explosionEffect).WithPosition(Transform.Position).WithAutoReturn(EffectLength).GetOrCreate();
        Object.Destroy();
    }
}
