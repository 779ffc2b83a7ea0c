namespace Orvane.Quellmark.Utils;

/// <summary>Sets an animator parameter to a random number at the start or end of a state, which selects the next animation.</summary>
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
