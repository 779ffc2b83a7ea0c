/// <summary>Sends a plane that drops mines along a line.</summary>
public sealed class Skill_MineDrop : PlaneSkill
{
    /// <summary>Seconds until a mine explodes without an enemy.</summary>
    public float MinesLifetime { get; private set; }

    protected override Dictionary<string, DefaultItemUpgradeValue> Internal_DefaultPropertiesUpgrades =>
        new(base.Internal_DefaultPropertiesUpgrades) { [nameof(MinesLifetime)] = UpgradeMetaType.Duration };

    public override void SetUpUpgrades(IReadOnlyDictionary<string, ComputedItemUpgradeValue> upgrades)
    {
        base.SetUpUpgrades(upgrades);
        MinesLifetime = upgrades.ValueOr(nameof(MinesLifetime), MinesLifetime);
    }

    protected override void InternalActivate() => SendPlane<Minebardment>().SetStats(ScaledDamage, MinesLifetime);
}
