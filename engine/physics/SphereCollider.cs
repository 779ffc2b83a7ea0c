using Jitter2.Collision.Shapes;

namespace Engine.Physics;

public sealed class SphereCollider : Collider
{
    public float Radius { get; set { field = value; MarkChanged(); } } = 0.5f;

    public override Bounds Bounds => Shape.Bounds;

    private UprightCapsule Shape
    {
        get
        {
            Vector3 scale = Vector3.Abs(Transform.Scale);
            return new UprightCapsule(Transform.ToWorld(Center), 0, Radius * MathF.Max(scale.X, MathF.Max(scale.Y, scale.Z)));
        }
    }

    public override Vector3 ClosestPoint(Vector3 point) => Shape.ClosestPoint(point);

    internal override RigidBodyShape MakeSolid() => new SphereShape(Shape.Radius);

    private protected override void Enter(LayerShapes layer) => layer.Capsules.Put(this, Shape);

    private protected override void Leave(LayerShapes layer) => layer.Capsules.Remove(this);
}
