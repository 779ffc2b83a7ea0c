/// <summary>Sends a plane that drops napalm along a line.</summary>
public sealed class Skill_NapalmDrop : PlaneSkill
{
    /// <summary>Seconds that each fire burns.</summary>
    public float FireLifetime { get; private set; }

    protected override IEnumerable<SkillParameter> Parameters =>
        [.. base.Parameters, new(nameof(FireLifetime), UpgradeMetaType.Duration, value => FireLifetime = value)];

    protected override void InternalActivate() => SendPlane<Napalm>().SetStats(ScaledDamage, FireLifetime);
}
