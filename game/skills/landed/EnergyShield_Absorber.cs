/// <summary>Shield that removes projectiles that hit it before they explode.</summary>
public sealed class EnergyShield_Absorber : EnergyShield
{
    protected override void OnCreated()
    {
        base.OnCreated();
        Damageable.DamageTaken += static hit => (hit.Damager as Projectile)?.Release();
    }
}
