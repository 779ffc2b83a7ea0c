/// <summary>Shows, hides and fades all elements on and below its object.</summary>
public sealed class ToggleCanvasGroup : Component
{
    private Group CanvasGroup => field ??= Object.Get<Group>()!;

    public void ToggleObject(bool isOn, Action? onActivate = null, Action? onDeactivate = null)
    {
        (isOn ? onActivate : onDeactivate)?.Invoke();
        CanvasGroup.IsInteractable = isOn;
        CanvasGroup.CatchesPointer = isOn;
        CanvasGroup.Alpha = isOn ? 1 : 0;
    }

    public void ToggleCanvasCG(bool isOn) => ToggleObject(isOn);

    /// <summary>Fades in, in real time.</summary>
    /// <param name="action">Called at the end.</param>
    /// <param name="time">Duration in seconds.</param>
    public void AnimateIn(Action? action, float time) => Animate(true, action, time);

    /// <summary>Fades out, in real time.</summary>
    /// <inheritdoc cref="AnimateIn"/>
    public void AnimateOut(Action? action, float time) => Animate(false, action, time);

    private void Animate(bool isOn, Action? action, float time)
    {
        CanvasGroup.Alpha = isOn ? 0 : 1;
        CanvasGroup.TweenAlpha(isOn ? 1 : 0, time).OnRealTime().Then(() =>
        {
            ToggleObject(isOn);
            action?.Invoke();
        });
    }
}
