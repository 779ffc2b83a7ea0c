/// <summary>A rocket whose blast hurts the enemies round it.</summary>
public abstract class ExplosiveMissile : MissileBase
{
    public float explosionRadius { get; init; } = 10;

    /// <summary>How hard the blast pushes; drawn anew for each.</summary>
    public RangedFloat Power { get; init; } = (1, 2);

    protected override void Burst() => EnemyManager.Instance?.Explosion(Power.Random, Transform.Position, explosionRadius, Damage);
}
