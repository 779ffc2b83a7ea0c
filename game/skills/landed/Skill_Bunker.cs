/// <summary>Drops a bunker that fights until it is destroyed.</summary>
public sealed class Skill_Bunker : LandedSkill, IContinuousSkill
{
    private const float Shake = 1;

    public required Bunker Bunker { get; init; }

    public AudioEvent? LandSfx { get; init; }

    /// <summary>Damage per bullet, before <see cref="Skill.DamageScaler"/>.</summary>
    public float ShootDamage { get; private set; }

    /// <inheritdoc cref="ShootDamage"/>
    public float LandExplosionDamage { get; private set; }

    public float Health { get; private set; }

    // Active until the bunker's health is used up.
    public float Duration => Bunker.MaxHealth;
    public float RemainingLifetime => Bunker.CurrentHealth;
    public float ElapsedLifetime => Duration - RemainingLifetime;

    protected override Dictionary<string, DefaultItemUpgradeValue> Internal_DefaultPropertiesUpgrades => new(base.Internal_DefaultPropertiesUpgrades)
    {
        [nameof(ShootDamage)] = UpgradeMetaType.Damage,
        [nameof(LandExplosionDamage)] = UpgradeMetaType.Custom,
        [nameof(Health)] = UpgradeMetaType.Duration,
    };

    public override void SetUpUpgrades(IReadOnlyDictionary<string, ComputedItemUpgradeValue> upgrades)
    {
        base.SetUpUpgrades(upgrades);
        ShootDamage = upgrades.ValueOr(nameof(ShootDamage), ShootDamage);
        LandExplosionDamage = upgrades.ValueOr(nameof(LandExplosionDamage), LandExplosionDamage);
        Health = upgrades.ValueOr(nameof(Health), Health);
    }

    protected override void Initialize()
    {
        base.Initialize();
        Bunker.Killed += _ => Deactivate();
        Bunker.disabled = true;
    }

    protected override void InternalActivate()
    {
        Bunker.SetMaxHealth(Health);
        Bunker.damage = ShootDamage * DamageScaler.Multiplier;
        Landing.Drop(Arrive);
    }

    protected override void InternalDeactivate() => Bunker.Kill();

    protected override void OnAnimatorEvent(string key)
    {
        if (key == SkillLanding.ParticlesOn)
        {
            Landing.Explode(LandExplosionDamage * DamageScaler.Multiplier, Shake);
        }
        else if (key == SkillLanding.Landed)
        {
            Bunker.disabled = false;
            LandSfx?.Play();
        }
    }
}
