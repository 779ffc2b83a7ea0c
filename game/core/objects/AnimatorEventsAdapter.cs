namespace Orvane.Quellmark.Utils;

/// <summary>Hands on what the animation of its object calls out.</summary>
public sealed class AnimatorEventsAdapter : Component
{
    private Animator? _animator;

    public event Action<string>? EventFired;

    /// <summary>The same calls, for who has to know in which movement they came.</summary>
    public event Action<AnimationEvent>? RichEventFired;

    public Animator? Animator => this.GetCachedComponent(ref _animator);

    public void Ev(string key) => EventFired?.Invoke(key);

    public void AnimatorCallback(string key) => Ev(key);

    public void EvR(AnimationEvent eventData) => RichEventFired?.Invoke(eventData);

    public void AnimatorCallbackRich(AnimationEvent eventData) => EvR(eventData);

    protected override void OnCreated()
    {
        if (Animator is not { } animator)
            return;
        animator.EventFired += Hear;
        UntilRemoved(() => animator.EventFired -= Hear);
    }

    private void Hear(string key)
    {
        var happening = new AnimationEvent(key, Animator!.State, Animator.StateTime);       // first: a listener may play something else
        Ev(key);
        EvR(happening);
    }

    /// <param name="Key">What was called out.</param>
    /// <param name="State">What was playing.</param>
    /// <param name="Time">How far, in lengths of its clip.</param>
    public readonly record struct AnimationEvent(string Key, AnimationState State, float Time);
}
