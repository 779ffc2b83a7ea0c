/// <summary>Chooses what a troop or a weapon attacks.</summary>
public interface ITargetFinder
{
    /// <returns>Null when nothing is in reach.</returns>
    ITarget? FindTarget(ITargetFinderParent parent);
}
