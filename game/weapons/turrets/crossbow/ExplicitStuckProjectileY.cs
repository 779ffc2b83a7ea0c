/// <summary>On an enemy: says at what height slowing bolts sit in him.</summary>
public sealed class ExplicitStuckProjectileY : Component
{
    public required Transform YReference { get; init; }

    public float Y => YReference.Position.Y;
}
