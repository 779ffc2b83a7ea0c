/// <summary>Object that attacks targets.</summary>
public interface IAttacker
{
    Transform transform { get; }

    ITarget? CurrentTarget { get; set; }

    Vector3 Position => transform.Position;

    /// <summary>False while <see cref="EventManager.WeaponsDisabler"/> is active, for example after a defeat.</summary>
    bool IsCurrentTargetValid => !EventManager.WeaponsDisabler.IsActive && IsTargetValid(CurrentTarget);

    /// <summary>Whether a target can be attacked, and is in the vision range if this has one.</summary>
    bool IsTargetValid(ITarget? target) =>
        target is { IsValid: true } && (this is not ITargetFinderParent finder || finder.IsInVisionRange(target.Position));

    float DistanceTo(ITarget target) => Vector3.Distance(Position, target.ClosestPointTo(Position));

    bool IsInRange(ITarget target, float attackRange) => attackRange >= DistanceTo(target);
}
