/// <summary>Stops the animation of a zone's model while the map is zoomed out.</summary>
public sealed class MapZoneAnimator : Component
{
    private const float FirstPose = 1;

    static MapZoneAnimator() => Statics.ResetWith(() => (AnimatorsDisabler, AnimatorsReleaser) = (new ActivationStack(), new ActivationStack()));

    /// <summary>While active, the models of all zones stand still.</summary>
    public static ActivationStack AnimatorsDisabler { get; private set; } = new();

    /// <summary>While active, the models are animated even if <see cref="AnimatorsDisabler"/> is active.</summary>
    public static ActivationStack AnimatorsReleaser { get; private set; } = new();

    public required Animator Animator { get; init; }

    protected override void OnShown()
    {
        AnimatorsDisabler.StateChanged += Apply;
        AnimatorsReleaser.StateChanged += Apply;
        UntilHidden(() =>
        {
            AnimatorsDisabler.StateChanged -= Apply;
            AnimatorsReleaser.StateChanged -= Apply;
        });
        Animator.Advance(FirstPose);
        Apply(false);
    }

    private void Apply(bool state) => Animator.IsEnabled = AnimatorsReleaser.IsActive || !AnimatorsDisabler.IsActive;
}
