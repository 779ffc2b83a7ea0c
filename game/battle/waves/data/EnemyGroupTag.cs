/// <summary>Root of a group's template. Its enemies are children in their formation, and are detached when the group spawns.</summary>
public sealed class EnemyGroupTag : Component
{
    public required IReadOnlyList<Enemy> Enemies { get; init; }
}
