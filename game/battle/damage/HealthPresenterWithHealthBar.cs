/// <summary>Shows a bar for anything that has health, from the first change of it on.</summary>
public sealed class HealthPresenterWithHealthBar : Component
{
    public required IHealth Health { get; init; }

    /// <summary>What the bar follows. None: this object.</summary>
    public SceneObject? HealthBarPoint { get; init; }

    public Vector3 HealthBarPointOffset { get; init; }

    /// <summary>Seconds until the bar fades. None: it stays.</summary>
    public float? AutoHideWhenFull { get; init; }

    /// <inheritdoc cref="AutoHideWhenFull"/>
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
