/// <summary>Keeps the height of its object in the world.</summary>
public sealed class KeepYPosition : Component
{
    public required float _y { get; init; }

    protected override void OnLateUpdate() => Transform.Position = Transform.Position.WithY(_y);
}
