/// <summary>Temporarily increases the damage of all turrets.</summary>
public sealed class Skill_DamageIncrease : Skill
{
    /// <summary>Increase in percent.</summary>
    public float DamageIncrease { get; private set; }

    /// <summary>Duration in seconds.</summary>
    public float Duration { get; private set; }

    public override SkillCastType CastType => SkillCastType.Activate;

    protected override Dictionary<string, DefaultItemUpgradeValue> Internal_DefaultPropertiesUpgrades => new(base.Internal_DefaultPropertiesUpgrades)
    {
        [nameof(DamageIncrease)] = new(UpgradeValueType.Percentage, UpgradeMetaType.Damage),
        [nameof(Duration)] = UpgradeMetaType.Duration,
    };

    public override void SetUpUpgrades(IReadOnlyDictionary<string, ComputedItemUpgradeValue> upgrades)
    {
        base.SetUpUpgrades(upgrades);
        DamageIncrease = upgrades.ValueOr(nameof(DamageIncrease), DamageIncrease);
        Duration = upgrades.ValueOr(nameof(Duration), Duration);
    }

    public override void Cast(CastingSkillArgs args) { }

    protected override void InternalActivate()
    {
        AssetManager.Instance.DamageIncreaseSFX().Play();
        EventManager.Instance?.DamageIncrease(DamageIncrease, Duration);
    }

    protected override void InternalDeactivate() { }
}
