/// <summary>Makes the <see cref="Body"/> on its object fall over when it is enabled, even without a hit.</summary>
public sealed class Topple : Component
{
    /// <summary>Initial speed of the head in units per second.</summary>
    public float Speed { get; init; } = 1.5f;

    protected override void OnShown()
    {
        Body body = Object.Get<Body>()!;
        Vector3 push = Transform.Forward * (-Speed * body.Mass / 2), head = Transform.Up * (body.Collider.Bounds.Extents.Y * 0.8f);
        body.Push(push, Transform.Position + head);
        body.Push(-push, Transform.Position - head);
    }
}
