/// <summary>All model variants of this enemy kind. Each enemy uses one.</summary>
public sealed class AppearanceVariants : Component
{
    public required IReadOnlyList<Rig> Variants { get; init; }
}
