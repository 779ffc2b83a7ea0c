/// <summary>Sends a plane that drops one large bomb on a spot.</summary>
public sealed class Skill_SingleBombardment : StrikeSkill
{
    private const float FlightLength = 200;

    public required Template PlanePrefab { get; init; }

    public override SkillCastType CastType => SkillCastType.Position;

    /// <summary>Only the height of the line's start is used: that of the flight.</summary>
    public override CastingSkillArgs BeginCast() => new() { LinePoint1 = PlanePrefab.Sample.Get<BigBomb>()!.GetStartPos() };

    protected override void InternalActivate()
    {
        BigBomb plane = PlanePrefab.Instantiate().Get<BigBomb>()!;
        Vector3 target = CastingArgs.SpotPosition.WithY(CastingArgs.LinePoint1.Y);
        Vector3 start = plane.GetStartPos();
        plane.SetPath(start + ((target - start).Normalized() * FlightLength), target);
        plane.SetStats(ScaledDamage);
    }
}
