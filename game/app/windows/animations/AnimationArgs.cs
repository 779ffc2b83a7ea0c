namespace UIWindowManager.Adapters.Animations;

/// <summary>Duration and callbacks of a window animation.</summary>
public abstract class AnimationArgs(float duration, Action? onStart)
{
    public float Duration { get; } = duration;

    public void OnAnimationStart() => onStart?.Invoke();
}
