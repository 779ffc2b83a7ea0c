/// <summary>All the looks that copies of this kind may have. This one wears one of them.</summary>
public sealed class Wardrobe : Component
{
    public required IReadOnlyList<Rig> Looks { get; init; }
}
