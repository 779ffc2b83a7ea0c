/// <summary>Sets enemies on fire.</summary>
public sealed class DMGZone_FireEffect : DamageZoneEffectBase
{
    /// <summary>Duration of the fire in seconds.</summary>
    public float BurnDuration { get; init; } = 5;

    public override void Detected(DamageZoneWeapon weapon, Collider collider) =>
        collider.Object.GetInParents<Enemy>()?.Burn(BurnDuration, weapon.Damage);
}
