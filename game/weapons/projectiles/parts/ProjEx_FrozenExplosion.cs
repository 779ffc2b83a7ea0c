/// <summary>Applies cold to everything that the projectile's explosion reaches.</summary>
public sealed class ProjEx_FrozenExplosion : ProjectileExtension_Freezer
{
    protected override void OnCreated() => Projectile.ExplosionDetected += DetectCollider;
}
