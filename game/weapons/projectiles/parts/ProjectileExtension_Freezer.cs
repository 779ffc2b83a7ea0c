using Orvane.Duskmere.Dot;

/// <summary>Applies cold to targets, which freeze once their resistance is used up.</summary>
public abstract class ProjectileExtension_Freezer : ProjectileExtensionBase, IFreezer
{
    public float ColdDamage { get; set; } = 2;
    public float ImposeDamage { get; set; }
    public float DamagePerSecond { get; set; }
    public float Duration { get; set; } = 2;

    public void DetectCollider(Collider collider) =>
        collider.Object.GetInParents<IDamageable_Cold>()?.TakeDamage(new DamageArgs(ColdDamage, Projectile.PreviousPosition) { Damager = this });
}
