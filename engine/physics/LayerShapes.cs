namespace Engine.Physics;

/// <summary>All shapes of one layer.</summary>
internal sealed class LayerShapes
{
    public ShapeList<UprightCapsule> Capsules { get; } = new();
    public ShapeList<RotatedBox> Boxes { get; } = new();
}
