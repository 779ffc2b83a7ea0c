/// <summary>Keeps its object at a fixed offset from another one, in world space.</summary>
public sealed class KeepOffsetWorldSpace : Component
{
    public Transform? Anchor { get; set; }

    public Vector3 Offset { get; set; } = Vector3.One;

    protected override void OnUpdate()
    {
        if (Anchor is { } anchor && anchor.Object.Exists())
            Transform.Position = anchor.Position + Offset;
    }
}
