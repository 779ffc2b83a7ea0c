/// <summary>While it is enabled, an animator plays the movements of a boosted building.</summary>
public sealed class BoostMotion : Component
{
    /// <summary>Parameter of the animator.</summary>
    public const string Parameter = "boosted";

    public required Animator Animator { get; init; }

    protected override void OnShown() => Animator.SetBool(Parameter, true);

    protected override void OnHidden() => Animator.SetBool(Parameter, false);
}
