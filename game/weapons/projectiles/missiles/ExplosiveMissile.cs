/// <summary>Rocket whose explosion damages enemies.</summary>
public abstract class ExplosiveMissile : MissileBase
{
    public float explosionRadius { get; init; } = 10;

    /// <summary>Strength of the push, chosen at random for each explosion.</summary>
    public RangedFloat Power { get; init; } = (1, 2);

    protected override void Burst() => EnemyManager.Instance?.Explosion(Power.Random, Transform.Position, explosionRadius, Damage);
}
