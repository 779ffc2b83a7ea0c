/// <summary>The shots that the main gun can be given.</summary>
public sealed class TestProjectileData
{
    public required IReadOnlyList<Template> projectiles { get; init; }
}
