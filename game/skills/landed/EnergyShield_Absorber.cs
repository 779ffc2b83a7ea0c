/// <summary>Swallows the shots that hit it, so that they neither fly on nor burst.</summary>
public sealed class EnergyShield_Absorber : EnergyShield
{
    protected override void OnCreated()
    {
        base.OnCreated();
        Damageable.DamageTaken += static hit => (hit.Damager as Projectile)?.Release();
    }
}
