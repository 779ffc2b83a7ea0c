/// <summary>Chills all whom the projectile's blast reaches.</summary>
public sealed class ProjEx_FrozenExplosion : ProjectileExtension_Freezer
{
    protected override void OnCreated() => Projectile.ExplosionDetected += DetectCollider;
}
