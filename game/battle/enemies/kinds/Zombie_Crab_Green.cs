/// <summary>Ranged crab with a shield of claws.</summary>
public sealed class Zombie_Crab_Green : RangedEnemy
{
    protected override string AttackTrigger => "shoot";
    protected override string? VariantParameter => null;
    public override bool ShockOverridesAnimatorSpeed => true;
}
