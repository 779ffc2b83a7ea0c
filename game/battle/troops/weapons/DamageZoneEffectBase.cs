/// <summary>Additional effect on everything that a damage zone hits.</summary>
public abstract class DamageZoneEffectBase : Component
{
    public abstract void Detected(DamageZoneWeapon weapon, Collider collider);
}
