/// <summary>Plays the animation of a boosted building while enabled.</summary>
public sealed class BoostMotion : Component
{
    /// <summary>Animator parameter that is true during the boost.</summary>
    public const string Parameter = "boosted";

    public required Animator Animator { get; init; }

    protected override void OnShown() => Animator.SetBool(Parameter, true);

    protected override void OnHidden() => Animator.SetBool(Parameter, false);
}
