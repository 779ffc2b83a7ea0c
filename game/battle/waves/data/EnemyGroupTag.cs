/// <summary>The root of a group's template. Its enemies stand below it in their formation, and are taken out when it is sent.</summary>
public sealed class EnemyGroupTag : Component
{
    public required IReadOnlyList<Enemy> Enemies { get; init; }
}
