/// <summary>All the looks that copies of this kind may have. This one wears one of them.</summary>
public sealed class AppearanceVariants : Component
{
    public required IReadOnlyList<Rig> Variants { get; init; }
}
