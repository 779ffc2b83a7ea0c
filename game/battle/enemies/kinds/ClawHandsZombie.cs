/// <summary>Melee enemy with long claws.</summary>
public sealed class ClawHandsZombie : WalkingEnemy
{
    /// <summary>False: plays the walk animation instead of the run.</summary>
    public bool run { get; init; } = true;

    protected override string WalkingBool => run ? "run" : "walk";
    protected override string[] Walks => run ? ["Run1", "Run2"] : ["Walk1", "Walk2"];
}
