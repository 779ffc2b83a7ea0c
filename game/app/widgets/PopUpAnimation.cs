/// <summary>Grows from nothing and shrinks to nothing, also in a pause. Once shown it takes up its place, but is not seen before it pops in.</summary>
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

    /// <summary>Shrinks, and is switched off at the end; at once if it cannot be seen.</summary>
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
