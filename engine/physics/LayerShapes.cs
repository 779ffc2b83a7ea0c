namespace Engine.Physics;

/// <summary>All shapes of one layer.</summary>
internal sealed class LayerShapes
{
    public ShapeList<Upright> Uprights { get; } = new();
    public ShapeList<TurnedBox> Boxes { get; } = new();
}
