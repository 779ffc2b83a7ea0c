namespace UIWindowManager.Adapters.Animations;

/// <summary>How long a window's animation takes, and whom it tells that it has begun.</summary>
public abstract class AnimationArgs(float duration, Action? onStart)
{
    public float Duration { get; } = duration;

    public void OnAnimationStart() => onStart?.Invoke();
}
