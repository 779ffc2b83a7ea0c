/// <summary>Bar that shows the remaining time of an effect. Appears when the time starts.</summary>
public sealed class DurationBar : Component
{
    public required IDurationImplementer Duration { get; init; }

    /// <summary>Object that the bar follows.</summary>
    public required SceneObject DurationBarPosition { get; init; }

    public Color Color { get; init; } = new(0.7f, 0.7f, 0.7f);

    private HealthBarBillboard? _healthBar;
    private Action<SceneObject>? _forgetBar;

    protected override void OnUpdate()
    {
        if (Duration.Duration.IsEnabled)
        {
            _healthBar ??= AssetManager.Instance.GetOrCreateHealthBar(DurationBarPosition, default, _forgetBar ??= _ => _healthBar = null);
            _healthBar.UpdateHealth(Duration.Duration.Value, Duration.RemainingLifetime, Color, null);
        }
        else
        {
            ReleaseBar();
        }
    }

    protected override void OnHidden() => ReleaseBar();

    private void ReleaseBar()
    {
        if (_healthBar.Exists())
            _healthBar.Release();
        _healthBar = null;
    }
}
