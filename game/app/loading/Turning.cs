/// <summary>Rotates its object around the forward axis, in real time.</summary>
public sealed class Turning : Component
{
    public required float DegreesPerSecond { get; init; }

    protected override void OnUpdate() =>
        Transform.LocalRotation *= Quaternion.CreateFromAxisAngle(Vector3.UnitZ, DegreesPerSecond * MathF.PI / 180 * Clock.RealDelta);
}
