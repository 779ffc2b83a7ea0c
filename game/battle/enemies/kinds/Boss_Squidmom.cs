/// <summary>Ranged squid boss.</summary>
public sealed class Boss_Squidmom : RangedEnemy
{
    protected override string AttackTrigger => "shoot";
}
