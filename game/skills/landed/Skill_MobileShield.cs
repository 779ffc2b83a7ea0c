/// <summary>Drops a generator that creates a temporary dome.</summary>
public sealed class Skill_MobileShield : ContinuousSkill
{
    private const float Shake = 0.5f;

    public required EnergyShield Shield { get; init; }

    /// <summary>Generator. Its animation starts when it is enabled, and raises the event "landed".</summary>
    public required SceneObject Fx { get; init; }

    /// <summary>Animation events of the generator.</summary>
    public required AnimatorEventsAdapter Animator { get; init; }

    public required SkillLanding Landing { get; init; }

    public AudioEvent? LandSfx { get; init; }

    public float LandExplosionDamage { get; private set; }
    public float Health { get; private set; }

    public override SkillCastType CastType => SkillCastType.PositionInSquare;

    protected override float TickRate => 1;

    protected override IEnumerable<SkillParameter> Parameters =>
    [
        .. base.Parameters,
        new(nameof(LandExplosionDamage), UpgradeMetaType.Custom, value => LandExplosionDamage = value),
        new(nameof(Health), UpgradeMetaType.Duration, value => Health = value),
    ];

    public override CastingSkillArgs BeginCast() => Landing.Aiming;

    public override void Cast(CastingSkillArgs args) => Transform.Position = args.SpotPosition;

    protected override void Initialize()
    {
        Shield.Damageable.Killed += _ => Deactivate();
        Animator.EventFired += OnAnimatorEvent;
        Shield.Object.SetActive(false);
        Fx.SetActive(false);
    }

    protected override void InternalActivate()
    {
        IsInitializing = true;
        base.InternalActivate();
        Landing.Drop(() =>
        {
            Fx.SetActive(true);
            Shield.ActivateWithHealth(Health);
        });
    }

    protected override void InternalDeactivate()
    {
        base.InternalDeactivate();
        Shield.DeactivateAndDestroy();
    }

    protected override void OnTick(float deltaTime) { }

    private void OnAnimatorEvent(string key)
    {
        if (key != SkillLanding.Landed)
            return;
        LandSfx?.PlayAt(Transform.Position);
        Landing.Explode(LandExplosionDamage, Shake);
        Landing.LandPointParticles.Stop();
        IsInitializing = false;
    }
}
