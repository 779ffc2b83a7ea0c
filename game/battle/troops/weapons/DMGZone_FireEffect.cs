/// <summary>Sets enemies on fire.</summary>
public sealed class DMGZone_FireEffect : DamageZoneEffectBase
{
    /// <summary>Seconds.</summary>
    public float BurnDuration { get; init; } = 5;

    public override void Detected(DamageZoneWeapon weapon, Collider collider) =>
        collider.Object.GetInParents<Enemy>()?.Burn(BurnDuration, weapon.Damage);
}
