/// <summary>Sends a plane that lays mines along a line.</summary>
public sealed class Skill_MineDrop : StrikeSkill
{
    public required Template PlanePrefab { get; init; }

    /// <summary>Seconds until a mine that nobody touches explodes.</summary>
    public float MinesLifetime { get; private set; }

    public override SkillCastType CastType => SkillCastType.Line;

    protected override Dictionary<string, DefaultItemUpgradeValue> Internal_DefaultPropertiesUpgrades =>
        new(base.Internal_DefaultPropertiesUpgrades) { [nameof(MinesLifetime)] = UpgradeMetaType.Duration };

    public override void SetUpUpgrades(IReadOnlyDictionary<string, ComputedItemUpgradeValue> upgrades)
    {
        base.SetUpUpgrades(upgrades);
        MinesLifetime = upgrades.ValueOr(nameof(MinesLifetime), MinesLifetime);
    }

    public override CastingSkillArgs BeginCast() => new() { LinePoint1 = PlanePrefab.Sample.Get<Minebardment>()!.GetStartPos() };

    protected override void InternalActivate()
    {
        Minebardment plane = PlanePrefab.Instantiate().Get<Minebardment>()!;
        plane.SetPath(CastingArgs.LinePoint2);
        plane.SetStats(ScaledDamage, MinesLifetime);
    }
}
