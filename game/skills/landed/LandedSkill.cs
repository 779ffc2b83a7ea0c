/// <summary>Skill that drops an object on a spot. The object then works by itself.</summary>
public abstract class LandedSkill : Skill
{
    /// <summary>On the object that lands. Its state <see cref="SkillLanding.SpawnState"/> moves it and raises the events.</summary>
    public required AnimatorEventsAdapter Animator { get; init; }

    public required SkillLanding Landing { get; init; }

    /// <summary>Shown where the player aims. Null: the usual marker.</summary>
    public Template? AimingMarker { get; init; }

    public sealed override SkillCastType CastType => SkillCastType.PositionInSquare;

    protected sealed override bool AutoDeactivate => false;

    public override CastingSkillArgs BeginCast() => new() { Rect = Landing.WorldSpaceAllowedCastingRect, SpotTemplate = AimingMarker };

    public override void Cast(CastingSkillArgs args) => Transform.Position = args.SpotPosition;

    protected override void Initialize()
    {
        Animator.EventFired += OnAnimatorEvent;
        Animator.Object.SetActive(false);
    }

    protected abstract void OnAnimatorEvent(string key);

    /// <summary>Shows the object that lands, and starts its animation.</summary>
    protected void Arrive()
    {
        Animator.Object.SetActive(true);
        Animator.Animator!.Play(SkillLanding.SpawnState);
        Landing.LandPointParticles.Stop();
    }
}
