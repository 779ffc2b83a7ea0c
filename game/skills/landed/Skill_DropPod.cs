/// <summary>Drops a pod with troops. The skill's object stays until the end of the battle.</summary>
public sealed class Skill_DropPod : LandedSkill
{
    private const float Shake = 1;

    public required DropPod DropPod { get; init; }

    public AudioEvent? LandSfx { get; init; }
    public float TroopsAttackRadius { get; init; } = 7;

    /// <summary>Damage before <see cref="Skill.DamageScaler"/>.</summary>
    public float LandExplosionDamage { get; private set; }

    /// <summary>Health per troop.</summary>
    public float TroopsHealth { get; private set; }

    /// <inheritdoc cref="LandExplosionDamage"/>
    public float TroopsShotDamage { get; private set; }

    protected override IEnumerable<SkillParameter> Parameters =>
    [
        .. base.Parameters,
        new(nameof(LandExplosionDamage), UpgradeMetaType.Custom, value => LandExplosionDamage = value),
        new(nameof(TroopsHealth), UpgradeMetaType.Custom, value => TroopsHealth = value),
        new(nameof(TroopsShotDamage), UpgradeMetaType.Custom, value => TroopsShotDamage = value),
    ];

    protected override void InternalActivate() => Landing.Drop(Arrive);

    protected override void InternalDeactivate() { }

    protected override void OnAnimatorEvent(string key)
    {
        if (key == SkillLanding.ParticlesOn)
        {
            Landing.Explode(LandExplosionDamage * DamageScaler.Multiplier, Shake);
        }
        else if (key == SkillLanding.Landed)
        {
            LandSfx?.PlayAt(Transform.Position);
            DropPod.Open(TroopsHealth, TroopsAttackRadius, TroopsShotDamage * DamageScaler.Multiplier);
        }
    }
}
