namespace Orvane.Quellmark.Utils;

/// <summary>Forwards the events of the animation on its object.</summary>
public sealed class AnimatorEventsAdapter : Component
{
    private Animator? _animator;

    public event Action<string>? EventFired;

    /// <summary>Raised for the same events, with the animation state.</summary>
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
        animator.EventFired += OnEventFired;
        UntilRemoved(() => animator.EventFired -= OnEventFired);
    }

    private void OnEventFired(string key)
    {
        var data = new AnimationEvent(key, Animator!.State, Animator.StateTime);       // created first, because a handler may start another animation
        Ev(key);
        EvR(data);
    }

    /// <param name="Key">Name of the event.</param>
    /// <param name="State">Animation state that was playing.</param>
    /// <param name="Time">Time in the state, in lengths of its clip.</param>
    public readonly record struct AnimationEvent(string Key, AnimationState State, float Time);
}
