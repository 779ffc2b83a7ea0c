/// <summary>Shows a health bar after the first change of the health.</summary>
public sealed class HealthPresenterWithHealthBar : Component
{
    public required IHealth Health { get; init; }

    /// <summary>Object that the bar follows. Null: this component's object.</summary>
    public SceneObject? HealthBarPoint { get; init; }

    public Vector3 HealthBarPointOffset { get; init; }

    /// <summary>Seconds until the bar fades at full health. Null: it stays.</summary>
    public float? AutoHideWhenFull { get; init; }

    /// <summary>Seconds until the bar fades below full health. Null: it stays.</summary>
    public float? AutoHideWhenDamaged { get; init; }

    public bool ForceHideOnDeath { get; init; } = true;
    public Color Color { get; init; } = new(1, 0, 0);

    private HealthBarBillboard? _healthBar;
    private Action<SceneObject>? _forgetBar;

    protected override void OnCreated()
    {
        Health.HealthChanged += _ => ShowBar();
        if (ForceHideOnDeath)
            Health.Killed += _ => ReleaseBar();
    }

    protected override void OnHidden() => ReleaseBar();

    private void ShowBar()
    {
        _healthBar ??= AssetManager.Instance.GetOrCreateHealthBar(HealthBarPoint ?? Object, HealthBarPointOffset, _forgetBar ??= _ => _healthBar = null);
        _healthBar.UpdateHealth(Health.MaxHealth, Health.CurrentHealth, Color, Health.CurrentHealth >= Health.MaxHealth ? AutoHideWhenFull : AutoHideWhenDamaged);
    }

    private void ReleaseBar()
    {
        if (_healthBar.Exists())
            _healthBar.Release();
        _healthBar = null;
    }
}
