/// <summary>Sends a plane that sets the ground along a line on fire.</summary>
public sealed class Skill_NapalmDrop : StrikeSkill
{
    public required Template PlanePrefab { get; init; }

    /// <summary>Seconds that each fire burns.</summary>
    public float FireLifetime { get; private set; }

    public override SkillCastType CastType => SkillCastType.Line;

    protected override Dictionary<string, DefaultItemUpgradeValue> Internal_DefaultPropertiesUpgrades =>
        new(base.Internal_DefaultPropertiesUpgrades) { [nameof(FireLifetime)] = UpgradeMetaType.Duration };

    public override void SetUpUpgrades(IReadOnlyDictionary<string, ComputedItemUpgradeValue> upgrades)
    {
        base.SetUpUpgrades(upgrades);
        FireLifetime = upgrades.ValueOr(nameof(FireLifetime), FireLifetime);
    }

    public override CastingSkillArgs BeginCast() => new() { LinePoint1 = PlanePrefab.Sample.Get<Napalm>()!.GetStartPos() };

    protected override void InternalActivate()
    {
        Napalm plane = PlanePrefab.Instantiate().Get<Napalm>()!;
        plane.SetPath(CastingArgs.LinePoint2);
        plane.SetStats(ScaledDamage, FireLifetime);
    }
}
