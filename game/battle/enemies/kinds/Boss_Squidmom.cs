/// <summary>The mother of the squidlings.</summary>
public sealed class Boss_Squidmom : RangedEnemy
{
    protected override string AttackTrigger => "shoot";
}
