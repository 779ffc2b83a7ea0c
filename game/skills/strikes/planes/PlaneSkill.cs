/// <summary>Base class of skills that send a plane.</summary>
public abstract class PlaneSkill : StrikeSkill
{
    /// <summary>Template with a <see cref="StrikePlane"/>.</summary>
    public required Template PlanePrefab { get; init; }

    public override SkillCastType CastType => SkillCastType.Line;

    public sealed override CastingSkillArgs BeginCast() => new() { LinePoint1 = PlanePrefab.Sample.Get<StrikePlane>()!.GetStartPos() };

    /// <summary>Creates the plane and starts its flight to the end of the line.</summary>
    protected T SendPlane<T>() where T : StrikePlane
    {
        T plane = PlanePrefab.Instantiate().Get<T>()!;
        plane.SetPath(CastingArgs.LinePoint2);
        return plane;
    }
}
