/// <summary>Remains of a boss, which shake when clicked.</summary>
/// <remarks>Each shake animation must raise an event at its end.</remarks>
public sealed class SkullsPile : Component
{
    public const int Shakes = 5;

    public required AnimatorEventsAdapter Animator { get; init; }

    public void Play()
    {
        if (Animator.Animator is not { IsEnabled: false } animator)
            return;
        animator.IsEnabled = true;
        animator.Play($"skull_shake_0{Game.Current.Random.Range(1, Shakes + 1)}");
    }

    protected override void OnCreated()
    {
        Animator.Animator!.IsEnabled = false;
        Animator.EventFired += _ => Animator.Animator.IsEnabled = false;
    }
}
