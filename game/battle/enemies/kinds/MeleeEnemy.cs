/// <summary>The common walker.</summary>
public sealed class MeleeEnemy : WalkingEnemy
{
    /// <summary>Each has one of them.</summary>
    public Appearance[] colorMats { get; init; } = [];

    /// <summary>It is in a hurry.</summary>
    public bool run { get; init; }

    protected override string WalkingBool => run ? "run" : "walk";

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        if (colorMats.Length > 0)
            MaterialsStack.SetDefault(colorMats[Game.Current.Random.Range(0, colorMats.Length)]);
    }
}
