/// <summary>Temporarily increases the fire rate of all turrets.</summary>
public sealed class Skill_Rampage : Skill
{
    /// <summary>Duration in seconds.</summary>
    public float Duration { get; private set; }

    public override SkillCastType CastType => SkillCastType.Activate;

    protected override Dictionary<string, DefaultItemUpgradeValue> Internal_DefaultPropertiesUpgrades =>
        new(base.Internal_DefaultPropertiesUpgrades) { [nameof(Duration)] = UpgradeMetaType.Duration };

    public override void SetUpUpgrades(IReadOnlyDictionary<string, ComputedItemUpgradeValue> upgrades)
    {
        base.SetUpUpgrades(upgrades);
        Duration = upgrades.ValueOr(nameof(Duration), Duration);
    }

    public override void Cast(CastingSkillArgs args) { }

    protected override void InternalActivate()
    {
        AssetManager.Instance.RampageSFX().Play();
        EventManager.Instance?.Rampage(Duration);
    }

    protected override void InternalDeactivate() { }
}
