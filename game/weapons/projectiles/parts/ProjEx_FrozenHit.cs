/// <summary>Applies cold to everything that the projectile hits.</summary>
public sealed class ProjEx_FrozenHit : ProjectileExtension_Freezer
{
    protected override void OnCreated() => Projectile.Collided += hit => DetectCollider(hit.Collider!);
}
