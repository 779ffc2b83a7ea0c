/// <summary>Sends a plane that drops mines along a line.</summary>
public sealed class Skill_MineDrop : PlaneSkill
{
    /// <summary>Seconds until a mine explodes without an enemy.</summary>
    public float MinesLifetime { get; private set; }

    protected override IEnumerable<SkillParameter> Parameters =>
        [.. base.Parameters, new(nameof(MinesLifetime), UpgradeMetaType.Duration, value => MinesLifetime = value)];

    protected override void InternalActivate() => SendPlane<Minebardment>().SetStats(ScaledDamage, MinesLifetime);
}
