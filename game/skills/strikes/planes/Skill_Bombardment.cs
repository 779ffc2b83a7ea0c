/// <summary>Sends a plane that drops bombs along a line.</summary>
public sealed class Skill_Bombardment : StrikeSkill
{
    public required Template PlanePrefab { get; init; }

    public override SkillCastType CastType => SkillCastType.Line;

    public override CastingSkillArgs BeginCast() => new() { LinePoint1 = PlanePrefab.Sample.Get<Bombardment>()!.GetStartPos() };

    protected override void InternalActivate()
    {
        Bombardment plane = PlanePrefab.Instantiate().Get<Bombardment>()!;
        plane.SetPath(CastingArgs.LinePoint2);
        plane.SetStats(ScaledDamage);
    }
}
