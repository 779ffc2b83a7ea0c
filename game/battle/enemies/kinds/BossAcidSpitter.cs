/// <summary>Ranged boss that spits acid.</summary>
public sealed class BossAcidSpitter : RangedEnemy
{
    protected override string WalkingBool => "Run";
    protected override string[] Walks => ["Run2"];
}
