using Jitter2.Collision.Shapes;

namespace Engine.Physics;

/// <summary>A capsule that stays upright, whatever the object's rotation. Cheap enough for every creature.</summary>
public sealed class CapsuleCollider : Collider
{
    public float Radius { get; set { field = value; MarkChanged(); } } = 0.5f;

    /// <summary>Distance between the two ends. A height below the width makes a sphere.</summary>
    public float Height { get; set { field = value; MarkChanged(); } } = 2;

    public override Bounds Bounds => Shape.Bounds;

    private UprightCapsule Shape
    {
        get
        {
            Vector3 scale = Vector3.Abs(Transform.Scale);
            return UprightCapsule.Of(Transform.ToWorld(Center), Radius * MathF.Max(scale.X, scale.Z), Height * scale.Y);
        }
    }

    public override Vector3 ClosestPoint(Vector3 point) => Shape.ClosestPoint(point);

    internal override RigidBodyShape MakeSolid() => new CapsuleShape(Shape.Radius, Shape.Half * 2);

    private protected override void Enter(LayerShapes layer) => layer.Capsules.Put(this, Shape);

    private protected override void Leave(LayerShapes layer) => layer.Capsules.Remove(this);
}
