/// <summary>Restores a share of one turret's health.</summary>
public sealed class Skill_Repair : Skill
{
    private CastingSkillArgs _castingArgs;

    /// <summary>Percent of the turret's maximum health.</summary>
    public float HealHpPercentage { get; private set; }

    public override SkillCastType CastType => SkillCastType.TurretSlot;

    public override string? RefusalReason => TurretSlot.Instances.Any(static slot => slot.GunInSlot() is { } gun && gun.Exists() && gun.CurrentHealth < gun.MaxHealth)
        ? null
        : "No turret needs repair";

    protected override IEnumerable<SkillParameter> Parameters =>
        [.. base.Parameters, new(nameof(HealHpPercentage), new(UpgradeValueType.Percentage, UpgradeMetaType.Damage), value => HealHpPercentage = value)];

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
