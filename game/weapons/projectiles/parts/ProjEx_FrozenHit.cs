/// <summary>Chills whom the projectile hits.</summary>
public sealed class ProjEx_FrozenHit : ProjectileExtension_Freezer
{
    protected override void OnCreated() => Projectile.Collided += hit => DetectCollider(hit.Collider!);
}
