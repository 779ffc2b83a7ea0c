/// <summary>Ranged boss that reaches the whole field.</summary>
public sealed class BossAcidSpitter : RangedEnemy
{
    protected override string WalkingBool => "Run";
    protected override string[] Walks => ["Run2"];
}
