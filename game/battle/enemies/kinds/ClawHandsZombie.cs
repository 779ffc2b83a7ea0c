/// <summary>Its claws are as long as its arms.</summary>
public sealed class ClawHandsZombie : WalkingEnemy
{
    /// <summary>False: it takes its time.</summary>
    public bool run { get; init; } = true;

    protected override string WalkingBool => run ? "run" : "walk";
    protected override string[] Walks => run ? ["Run1", "Run2"] : ["Walk1", "Walk2"];
}
