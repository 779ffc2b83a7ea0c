/// <summary>Temporarily increases the damage of all turrets.</summary>
public sealed class Skill_DamageIncrease : Skill
{
    /// <summary>Increase in percent.</summary>
    public float DamageIncrease { get; private set; }

    /// <summary>Duration in seconds.</summary>
    public float Duration { get; private set; }

    public override SkillCastType CastType => SkillCastType.Activate;

    protected override IEnumerable<SkillParameter> Parameters =>
    [
        .. base.Parameters,
        new(nameof(DamageIncrease), new(UpgradeValueType.Percentage, UpgradeMetaType.Damage), value => DamageIncrease = value),
        new(nameof(Duration), UpgradeMetaType.Duration, value => Duration = value),
    ];

    public override void Cast(CastingSkillArgs args) { }

    protected override void InternalActivate()
    {
        AssetManager.Instance.DamageIncreaseSFX().Play();
        EventManager.Instance?.DamageIncrease(DamageIncrease, Duration);
    }

    protected override void InternalDeactivate() { }
}
