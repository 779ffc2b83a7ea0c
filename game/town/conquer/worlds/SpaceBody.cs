/// <summary>Rotates an object at a random speed.</summary>
public sealed class SpaceBody : Component
{
    /// <summary>Speed in degrees per second.</summary>
    public RangedFloat SpinSpeedX { get; init; } = (0, 0);

    /// <inheritdoc cref="SpinSpeedX"/>
    public RangedFloat SpinSpeedY { get; init; } = (-20, 20);

    /// <inheritdoc cref="SpinSpeedX"/>
    public RangedFloat SpinSpeedZ { get; init; } = (0, 0);

    /// <summary>Object to rotate. Null: this component's object.</summary>
    public Transform? Fx { get; init; }

    private Vector3 _speed;

    protected override void OnShown() => _speed = new Vector3(SpinSpeedX.Random, SpinSpeedY.Random, SpinSpeedZ.Random);

    protected override void OnUpdate()
    {
        Transform spun = Fx ?? Transform;
        Vector3 angles = _speed * Clock.Delta;
        spun.LocalRotation *= Rotations.FromAngles(angles.X, angles.Y, angles.Z);
    }
}
