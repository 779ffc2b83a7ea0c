/// <summary>Enlarges a toggle and shows an overlay while it is on.</summary>
public sealed class ToggleFx : Component
{
    private const float Duration = 0.2f;

    public required SceneObject _overlay { get; init; }
    public required SceneObject _content { get; init; }

    /// <summary>Scale of the content while the toggle is on.</summary>
    public float _scale { get; init; } = 1.1f;

    private Tween? _animator;

    public void UpdateToggle(bool isOn)
    {
        ScaleTo(isOn ? _scale : 1);
        _overlay.SetActive(isOn);
    }

    public void ScaleTo(float v)
    {
        _animator?.Kill();
        _animator = _content.TweenScale(v, Duration);
    }

    protected override void OnShown()
    {
        Toggle toggle = Object.Get<Toggle>()!;
        toggle.Changed += UpdateToggle;
        UntilHidden(() => toggle.Changed -= UpdateToggle);
        UpdateToggle(toggle.IsOn);
    }
}
