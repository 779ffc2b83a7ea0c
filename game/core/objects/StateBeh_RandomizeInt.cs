namespace Orvane.Quellmark.Utils;

/// <summary>Draws a number for the animator whenever a state begins, or ends: which of several movements comes next.</summary>
public sealed class StateBeh_RandomizeInt : StateBehaviour
{
    public enum When { OnEnter, OnExit }

    public When Moment { get; init; }
    public string FieldName { get; init; } = "";
    public OptionalField<RangedFloat> IntRange { get; init; }

    public override void OnEntered(Animator animator) => SetRandom(animator, When.OnEnter);

    public override void OnLeft(Animator animator) => SetRandom(animator, When.OnExit);

    private void SetRandom(Animator animator, When moment)
    {
        if (moment == Moment && IntRange.IsEnabled)
            animator.SetInt(FieldName, (int)MathF.Round(IntRange.Value.Random));
    }
}
