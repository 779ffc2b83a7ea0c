/// <summary>Restores a share of one turret's health.</summary>
public sealed class Skill_Repair : Skill
{
    private CastingSkillArgs _castingArgs;

    /// <summary>Percent of the turret's maximum health.</summary>
    public float HealHpPercentage { get; private set; }

    public override SkillCastType CastType => SkillCastType.TurretSlot;

    protected override Dictionary<string, DefaultItemUpgradeValue> Internal_DefaultPropertiesUpgrades => new(base.Internal_DefaultPropertiesUpgrades)
    {
        [nameof(HealHpPercentage)] = new(UpgradeValueType.Percentage, UpgradeMetaType.Damage),
    };

    public override void SetUpUpgrades(IReadOnlyDictionary<string, ComputedItemUpgradeValue> upgrades)
    {
        base.SetUpUpgrades(upgrades);
        HealHpPercentage = upgrades.ValueOr(nameof(HealHpPercentage), HealHpPercentage);
    }

    public override void Cast(CastingSkillArgs args) => _castingArgs = args;

    protected override void InternalActivate()
    {
        if (_castingArgs.SelectedTurret?.GunInSlot() is not { } gun || !gun.Exists())
            return;
        AssetManager.Instance.RepairSFX().Play();
        gun.Repair(HealHpPercentage);
    }

    protected override void InternalDeactivate() { }
}
