/// <summary>Explosive bug.</summary>
public sealed class Enemy_Bug_Explosive : ExplosiveEnemy
{
    protected override string AttackTrigger => "explode";
    protected override string? VariantParameter => "explode_variant";
    public override bool ShockOverridesAnimatorSpeed => true;

    /// <summary>The effect is authored for a radius of 1.</summary>
    protected override float EffectScale => explosionRadius;

    protected override float StartFuse() => attackAnimations[GetAttackVariant()].Length;
}
