/// <summary>Drops a bunker that fights until it is destroyed.</summary>
public sealed class Skill_Bunker : LandedSkill, IContinuousSkill
{
    private const float Shake = 1;

    public required Bunker Bunker { get; init; }

    public AudioEvent? LandSfx { get; init; }

    /// <summary>Damage per bullet, before <see cref="Skill.DamageScaler"/>.</summary>
    public float ShootDamage { get; private set; }

    /// <summary>Damage to each enemy at the landing, before <see cref="Skill.DamageScaler"/>.</summary>
    public float LandExplosionDamage { get; private set; }

    public float Health { get; private set; }

    // Active until the bunker's health is used up.
    public float Duration => Bunker.MaxHealth;
    public float RemainingLifetime => Bunker.CurrentHealth;
    public float ElapsedLifetime => Duration - RemainingLifetime;

    protected override IEnumerable<SkillParameter> Parameters =>
    [
        .. base.Parameters,
        new(nameof(ShootDamage), UpgradeMetaType.Damage, value => ShootDamage = value),
        new(nameof(LandExplosionDamage), UpgradeMetaType.Custom, value => LandExplosionDamage = value),
        new(nameof(Health), UpgradeMetaType.Duration, value => Health = value),
    ];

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
            LandSfx?.PlayAt(Transform.Position);
        }
    }
}
