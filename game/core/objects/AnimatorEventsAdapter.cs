namespace Orvane.Quellmark.Utils;

/// <summary>Hands on what the animation of its object calls out.</summary>
public sealed class AnimatorEventsAdapter : Component
{
    private Animator? _animator;

    public event Action<string>? EventFired;

    public Animator? Animator => this.GetCachedComponent(ref _animator);

    public void Ev(string key) => EventFired?.Invoke(key);

    protected override void OnCreated()
    {
        if (Animator is not { } animator)
            return;
        animator.EventFired += Ev;
        UntilRemoved(() => animator.EventFired -= Ev);
    }
}
