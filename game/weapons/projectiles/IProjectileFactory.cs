namespace Orvane.Duskmere.Gameplay;

/// <summary>Gives out projectiles that are used over and over. Whoever asks launches them at once and never destroys them.</summary>
public interface IProjectileFactory
{
    /// <param name="template">Carries a <see cref="Projectile"/>.</param>
    Projectile GetProjectile(Template template);

    /// <inheritdoc cref="GetProjectile(Template)"/>
    Projectile GetProjectile(Template template, Vector3 position, Quaternion rotation);
}
