namespace Orvane.Duskmere.Gameplay;

/// <summary>Creates pooled projectiles. The caller must fire them immediately and never destroy them.</summary>
public interface IProjectileFactory
{
    /// <param name="template">Must have a <see cref="Projectile"/>.</param>
    Projectile GetProjectile(Template template);

    /// <inheritdoc cref="GetProjectile(Template)"/>
    Projectile GetProjectile(Template template, Vector3 position, Quaternion rotation);
}
