/// <summary>Projectiles that can be selected for the main gun.</summary>
public sealed class TestProjectileData
{
    public required IReadOnlyList<Template> projectiles { get; init; }
}
