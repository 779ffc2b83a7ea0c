/// <summary>Graphics that the <see cref="MultiImageButton"/> on the same object tints.</summary>
public sealed class MultiImageTargetGraphics : Component
{
    public required Graphic[] GetTargetGraphics { get; init; }
}
