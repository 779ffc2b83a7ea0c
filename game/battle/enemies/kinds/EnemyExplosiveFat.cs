/// <summary>A skin full of fire. It bursts among friend and foe.</summary>
public sealed class EnemyExplosiveFat : ExplosiveEnemy
{
    private const float Fuse = 0.2f;

    /// <summary>How hard it throws the others about.</summary>
    public float explosionPower { get; init; } = 2;

    public float damageMultiplierToOtherEnemies { get; init; } = 2;

    protected override float Swell()
    {
        thisCol.IsEnabled = false;
        ani?.CrossFade(attackAnimations[0].Name, 0);
        return Fuse;
    }

    protected override void Burst()
    {
        Explosion.Skip.Add(Object);
        Explosion.SkipDealedDamagePopupsFromDamageDealer.Add(Object);
        Manager.Explosion(explosionPower, Position, explosionRadius, Stats.Damage * damageMultiplierToOtherEnemies);
    }
}
