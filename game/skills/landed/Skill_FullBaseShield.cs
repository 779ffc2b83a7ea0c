/// <summary>Covers the main building with a dome until either is destroyed.</summary>
public sealed class Skill_FullBaseShield : Skill, IContinuousSkill
{
    /// <summary>Offset of the dome's health bar from that of the main building.</summary>
    private static readonly Vector3 s_barShift = new(-0.0017776f, 0, 1.205864f);

    public required EnergyShield Shield { get; init; }

    /// <summary>Position of the dome's health bar.</summary>
    public required SceneObject HpBarPosition { get; init; }

    private MainBuilding? _building;

    public float Health { get; private set; }

    // Active until the dome's health is used up.
    public float Duration => Shield.Damageable.MaxHealth;
    public float RemainingLifetime => Shield.Damageable.CurrentHealth;
    public float ElapsedLifetime => Duration - RemainingLifetime;

    public override SkillCastType CastType => SkillCastType.Activate;

    protected override bool AutoDeactivate => false;

    protected override IEnumerable<SkillParameter> Parameters =>
        [.. base.Parameters, new(nameof(Health), UpgradeMetaType.Duration, value => Health = value)];

    public override void Cast(CastingSkillArgs args) { }

    protected override void Initialize()
    {
        Shield.Object.SetActive(false);
        Shield.Damageable.Killed += End;
    }

    protected override void InternalActivate()
    {
        _building = MainBuilding.Instance;
        if (_building.Exists())
        {
            Transform.Position = _building.Position;
            HpBarPosition.Transform.Position = _building.Position + _building.HealthBarOffest + s_barShift;
            _building.Killed += End;
        }
        Shield.ActivateWithHealth(Health);
    }

    protected override void InternalDeactivate() => Shield.DeactivateAndDestroy();

    protected override void Dispose() => _building?.Killed -= End;

    private void End(DamageableKilledEventArgs args) => Deactivate();
}
