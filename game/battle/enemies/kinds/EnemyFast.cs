/// <summary>Fast melee enemy.</summary>
public sealed class EnemyFast : WalkingEnemy
{
    protected override string WalkingBool => "run";
    protected override string[] Walks => ["Run 1", "Run 2", "Run 3"];
}
