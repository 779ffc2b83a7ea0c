/// <summary>Sends a plane that drops napalm along a line.</summary>
public sealed class Skill_NapalmDrop : PlaneSkill
{
    /// <summary>Seconds that each fire burns.</summary>
    public float FireLifetime { get; private set; }

    protected override Dictionary<string, DefaultItemUpgradeValue> Internal_DefaultPropertiesUpgrades =>
        new(base.Internal_DefaultPropertiesUpgrades) { [nameof(FireLifetime)] = UpgradeMetaType.Duration };

    public override void SetUpUpgrades(IReadOnlyDictionary<string, ComputedItemUpgradeValue> upgrades)
    {
        base.SetUpUpgrades(upgrades);
        FireLifetime = upgrades.ValueOr(nameof(FireLifetime), FireLifetime);
    }

    protected override void InternalActivate() => SendPlane<Napalm>().SetStats(ScaledDamage, FireLifetime);
}
