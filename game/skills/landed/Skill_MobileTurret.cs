/// <summary>Drops a minigun that fights until its ammunition is used up or it is destroyed.</summary>
public sealed class Skill_MobileTurret : LandedSkill, IContinuousSkill
{
    private static readonly Color s_ammoColor = new(0.7f, 0.7f, 0.7f);

    public required MobileTurret_Minigin Turret { get; init; }

    /// <summary>Position of the ammunition bar.</summary>
    public required SceneObject TurretAmmoBarPosition { get; init; }

    /// <summary>Second dust effect.</summary>
    public required Particles LandParticles2 { get; init; }

    /// <summary>Salvos in one burst.</summary>
    public int BulletsUntilOverheats { get; init; } = 100;

    /// <summary>Seconds of cooling after a burst.</summary>
    public float OverheatedCooldown { get; init; } = 1;

    /// <summary>Seconds between two salvos of a burst.</summary>
    public float BurstShootRate { get; init; } = 0.02f;

    private HealthBarBillboard? _healthBar;
    private Action<SceneObject>? _forgetBar;
    private int _currentAmmo;

    /// <summary>Damage per bullet, before <see cref="Skill.DamageScaler"/>.</summary>
    public float ShootDamage { get; private set; }

    public float Health { get; private set; }

    /// <summary>Number of bullets.</summary>
    public int MaxAmo { get; private set; }

    // Active until the ammunition is used up.
    public float Duration => MaxAmo;
    public float RemainingLifetime => _currentAmmo;
    public float ElapsedLifetime => MaxAmo - _currentAmmo;

    protected override IEnumerable<SkillParameter> Parameters =>
    [
        .. base.Parameters,
        new(nameof(ShootDamage), UpgradeMetaType.Damage, value => ShootDamage = value),
        new(nameof(Health), UpgradeMetaType.Duration, value => Health = value),
        new(nameof(MaxAmo), UpgradeMetaType.Duration, value => MaxAmo = (int)value),
    ];

    public override void SetUpUpgrades(IReadOnlyDictionary<string, ComputedItemUpgradeValue> upgrades)
    {
        base.SetUpUpgrades(upgrades);
        _currentAmmo = MaxAmo;
        DisplayAmmo();
    }

    /// <summary>Updates the ammunition bar.</summary>
    public void DisplayAmmo()
    {
        _healthBar ??= AssetManager.Instance.GetOrCreateHealthBar(
            Turret.Object, TurretAmmoBarPosition.Transform.Position - Turret.Position, _forgetBar ??= _ => _healthBar = null);
        _healthBar.UpdateHealth(MaxAmo, _currentAmmo, s_ammoColor, null);
    }

    protected override void Initialize()
    {
        base.Initialize();
        Turret.Killed += _ => Deactivate();
        Turret.Shot += SpendBullet;
        Turret.disabled = true;
    }

    protected override void InternalActivate()
    {
        Landing.LandPointParticles.Play();
        Turret.SetMaxHealth(Health);
        Turret.SetBursts(BulletsUntilOverheats, BurstShootRate, OverheatedCooldown);
        Turret.damage = ShootDamage * DamageScaler.Multiplier;
        Arrive();
    }

    protected override void InternalDeactivate() => Turret.Kill();

    protected override void Dispose()
    {
        if (_healthBar.Exists())
            _healthBar.Release();
    }

    private void SpendBullet(MachineGun1 gun, Bullet bullet)
    {
        _currentAmmo--;
        DisplayAmmo();
        if (_currentAmmo < 1)
            Deactivate();
    }

    protected override void OnAnimatorEvent(string key)
    {
        switch (key)
        {
            case SkillLanding.ParticlesOn:
                Landing.Touchdown();
                break;
            case SkillLanding.ParticlesOn2:
                LandParticles2.Play();
                break;
            case SkillLanding.Landed:
                Turret.disabled = false;
                Animator.Animator!.IsEnabled = false;
                break;
        }
    }
}
