/// <summary>Explosive enemy that also damages other enemies.</summary>
public sealed class EnemyExplosiveFat : ExplosiveEnemy
{
    private const float Fuse = 0.2f;          // seconds

    /// <summary>Strength of the push on killed enemies.</summary>
    public float explosionPower { get; init; } = 2;

    public float damageMultiplierToOtherEnemies { get; init; } = 2;

    protected override float StartFuse()
    {
        thisCol.IsEnabled = false;
        ani?.CrossFade(attackAnimations[0].Name, 0);
        return Fuse;
    }

    protected override void DamageNeighbours()
    {
        Explosion.Skip.Add(Object);
        Explosion.SkipDealedDamagePopupsFromDamageDealer.Add(Object);
        Manager.Explosion(explosionPower, Position, explosionRadius, Stats.Damage * damageMultiplierToOtherEnemies);
    }
}
