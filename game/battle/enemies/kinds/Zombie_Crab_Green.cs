/// <summary>Shoots over its two shield claws.</summary>
public sealed class Zombie_Crab_Green : RangedEnemy
{
    protected override string AttackTrigger => "shoot";
    protected override string? VariantParameter => null;
    protected override bool HoldsLimbsItself => true;
}
