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

    protected override Dictionary<string, DefaultItemUpgradeValue> Internal_DefaultPropertiesUpgrades => new(base.Internal_DefaultPropertiesUpgrades)
    {
        [nameof(LandExplosionDamage)] = UpgradeMetaType.Custom,
        [nameof(TroopsHealth)] = UpgradeMetaType.Custom,
        [nameof(TroopsShotDamage)] = UpgradeMetaType.Custom,
    };

    public override void SetUpUpgrades(IReadOnlyDictionary<string, ComputedItemUpgradeValue> upgrades)
    {
        base.SetUpUpgrades(upgrades);
        LandExplosionDamage = upgrades.ValueOr(nameof(LandExplosionDamage), LandExplosionDamage);
        TroopsHealth = upgrades.ValueOr(nameof(TroopsHealth), TroopsHealth);
        TroopsShotDamage = upgrades.ValueOr(nameof(TroopsShotDamage), TroopsShotDamage);
    }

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
            LandSfx?.Play();
            DropPod.Open(TroopsHealth, TroopsAttackRadius, TroopsShotDamage * DamageScaler.Multiplier);
        }
    }
}
