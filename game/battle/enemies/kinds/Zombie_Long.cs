/// <summary>Tall melee enemy.</summary>
public sealed class Zombie_Long : WalkingEnemy
{
    protected override string WalkingBool => "run";
    protected override string[] Walks => ["Run1", "Run2", "Run3", "Run4"];
}
