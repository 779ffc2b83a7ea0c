namespace UIWindowManager.Adapters.Animations;

public sealed class OpenAnimationArgs(float duration, Action? onStart, Action? onEnd) : AnimationArgs(duration, onStart)
{
    public void OnAnimationEnd() => onEnd?.Invoke();
}
