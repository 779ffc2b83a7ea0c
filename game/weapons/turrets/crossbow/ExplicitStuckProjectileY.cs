/// <summary>Height at which slowing bolts stick in this enemy.</summary>
public sealed class ExplicitStuckProjectileY : Component
{
    public required Transform YReference { get; init; }

    public float Y => YReference.Position.Y;
}
