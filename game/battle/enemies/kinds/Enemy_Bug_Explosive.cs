/// <summary>Runs up, swells, and is a crater.</summary>
public sealed class Enemy_Bug_Explosive : ExplosiveEnemy
{
    protected override string AttackTrigger => "explode";
    protected override string? VariantParameter => "explode_variant";
    protected override bool HoldsLimbsItself => true;

    /// <summary>Its effect is made for a radius of 1.</summary>
    protected override float EffectScale => explosionRadius;

    protected override float Swell() => attackAnimations[GetAttackVariant()].Length;
}
