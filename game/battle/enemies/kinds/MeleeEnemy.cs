/// <summary>Basic melee enemy.</summary>
public sealed class MeleeEnemy : WalkingEnemy
{
    /// <summary>Appearances to choose from at random. Empty: the model's own.</summary>
    public Appearance[] colorMats { get; init; } = [];

    /// <summary>True: plays the run animation instead of the walk.</summary>
    public bool run { get; init; }

    protected override string WalkingBool => run ? "run" : "walk";

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        if (colorMats.Length > 0)
            MaterialsStack.SetDefault(colorMats[Game.Current.Random.Range(0, colorMats.Length)]);
    }
}
