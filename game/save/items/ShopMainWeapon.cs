/// <summary>A main gun.</summary>
public sealed class ShopMainWeapon : ShopItem
{
    /// <summary>
    /// Init-only like DamageGrowth, so it is fixed once the gun is constructed.
    /// </summary>
    public float BaseDamage { get; init; }
    public float DamageGrowth { get; init; }
}
