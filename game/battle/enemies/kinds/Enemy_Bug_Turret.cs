/// <summary>Ranged bug.</summary>
public sealed class Enemy_Bug_Turret : RangedEnemy
{
    protected override string WalkingBool => "run";
    protected override string[] Walks => ["Run1", "Run2"];
    protected override string AttackTrigger => "shoot";
    protected override string? VariantParameter => null;
    public override bool ShockOverridesAnimatorSpeed => true;
}
