/// <summary>Finds the target of a troop or weapon.</summary>
public interface ITargetFinder
{
    /// <returns>Null if no target is in range.</returns>
    ITarget? FindTarget(ITargetFinderParent parent);
}
