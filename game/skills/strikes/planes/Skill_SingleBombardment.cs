/// <summary>Sends a plane that drops one large bomb at a point.</summary>
public sealed class Skill_SingleBombardment : PlaneSkill
{
    private const float FlightLength = 200;

    public override SkillCastType CastType => SkillCastType.Position;

    protected override void InternalActivate()
    {
        BigBomb plane = PlanePrefab.Instantiate().Get<BigBomb>()!;
        Vector3 target = CastingArgs.SpotPosition.WithY(CastingArgs.LinePoint1.Y);
        Vector3 start = plane.GetStartPos();
        plane.SetPath(start + ((target - start).Normalized() * FlightLength), target);
        plane.SetStats(ScaledDamage);
    }
}
