/// <summary>Turns about its forward axis, whatever the game's speed.</summary>
public sealed class Turning : Component
{
    public required float DegreesPerSecond { get; init; }

    protected override void OnUpdate() =>
        Transform.LocalRotation *= Quaternion.CreateFromAxisAngle(Vector3.UnitZ, DegreesPerSecond * MathF.PI / 180 * Clock.RealDelta);
}
