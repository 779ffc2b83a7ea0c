using Engine.Physics;

/// <summary>Makes the <see cref="Body"/> beside it fall over when it is switched on, also when nobody pushes it.</summary>
public sealed class Topple : Component
{
    /// <summary>How fast its head begins to fall, in units a second.</summary>
    public float Speed { get; init; } = 1.5f;

    protected override void OnShown()
    {
        Body body = Object.Get<Body>()!;
        Vector3 push = Transform.Forward * (-Speed * body.Mass / 2), head = Transform.Up * (body.Collider.Bounds.Extents.Y * 0.8f);
        body.Push(push, Transform.Position + head);
        body.Push(-push, Transform.Position - head);
    }
}
