using Jitter2.Collision.Shapes;

namespace Engine.Physics;

/// <summary>A box that rotates with its object.</summary>
public sealed class BoxCollider : Collider
{
    public Vector3 Size { get; set { field = value; MarkChanged(); } } = Vector3.One;

    public override Bounds Bounds => Shape.Bounds;

    private RotatedBox Shape => new(Transform.ToWorld(Center), Size * Transform.Scale / 2, Transform.Rotation);

    public override Vector3 ClosestPoint(Vector3 point) => Shape.ClosestPoint(point);

    internal override RigidBodyShape MakeSolid() => new BoxShape((Shape.Extents * 2).ToJitter());

    private protected override void Enter(LayerShapes layer) => layer.Boxes.Put(this, Shape);

    private protected override void Leave(LayerShapes layer) => layer.Boxes.Remove(this);
}
