namespace UIWindowManager.Adapters.Animations;

public sealed class CloseAnimationArgs(float duration, Action? onStart, Action<bool>? onEnd) : AnimationArgs(duration, onStart)
{
    /// <param name="destroyOnClosed">If not, the window stays in the scene and may be shown again.</param>
    public void OnAnimationEnd(bool destroyOnClosed) => onEnd?.Invoke(destroyOnClosed);
}
