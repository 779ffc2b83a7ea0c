/// <summary>Skill that drops an object at a point. The object then acts on its own.</summary>
public abstract class LandedSkill : Skill
{
    /// <summary>Animator of the landing object. Its state <see cref="SkillLanding.SpawnState"/> moves the object and raises the events.</summary>
    public required AnimatorEventsAdapter Animator { get; init; }

    public required SkillLanding Landing { get; init; }

    public sealed override SkillCastType CastType => SkillCastType.PositionInSquare;

    protected sealed override bool AutoDeactivate => false;

    public override CastingSkillArgs BeginCast() => Landing.Aiming;

    public override void Cast(CastingSkillArgs args) => Transform.Position = args.SpotPosition;

    protected override void Initialize()
    {
        Animator.EventFired += OnAnimatorEvent;
        Animator.Object.SetActive(false);
    }

    protected abstract void OnAnimatorEvent(string key);

    /// <summary>Shows the landing object and starts its animation.</summary>
    protected void Arrive()
    {
        Animator.Object.SetActive(true);
        Animator.Animator!.Play(SkillLanding.SpawnState);
        Landing.LandPointParticles.Stop();
    }
}
