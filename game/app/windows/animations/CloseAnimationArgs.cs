namespace UIWindowManager.Adapters.Animations;

public sealed class CloseAnimationArgs(float duration, Action? onStart, Action<bool>? onEnd) : AnimationArgs(duration, onStart)
{
    /// <param name="destroyOnClosed">False: the window stays in the scene and can be opened again.</param>
    public void OnAnimationEnd(bool destroyOnClosed) => onEnd?.Invoke(destroyOnClosed);
}
