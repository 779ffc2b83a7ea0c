/// <summary>Does something more to what a damage zone reaches.</summary>
public abstract class DamageZoneEffectBase : Component
{
    public abstract void Detected(DamageZoneWeapon weapon, Collider collider);
}
