/// <summary>Scales its object in and out, in real time. An enabled object keeps its space in the layout but is invisible until it pops in.</summary>
public sealed class PopUpAnimation : Component
{
    private const float DefaultDuration = 0.2f;

    private Vector3 _endScale;
    private Tween? _tween;

    public void PopIN(float duration = DefaultDuration)
    {
        Object.SetActive(true);
        _tween?.Kill();
        _tween = this.TweenScale(_endScale, duration).Eased(Ease.OutBack).OnRealTime();
    }

    /// <summary>Scales the object out and then deactivates it. Deactivates it immediately if it is not visible.</summary>
    public void PopOUT(float duration = DefaultDuration)
    {
        if (!Object.IsActive)
        {
            Object.SetActive(false);
            return;
        }
        _tween?.Kill();
        _tween = this.TweenScale(0, duration).OnRealTime().Then(() => Object.SetActive(false));
    }

    protected override void OnCreated() => _endScale = Transform.LocalScale;

    protected override void OnShown() => Transform.LocalScale = Vector3.Zero;

    protected override void OnHidden()
    {
        _tween?.Kill();
        Transform.LocalScale = _endScale;
    }
}
