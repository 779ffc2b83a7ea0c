/// <summary>Moves its object around another one on an elliptical orbit.</summary>
public sealed class Satellite : Component
{
    public required Transform Center { get; init; }

    /// <summary>Rotation of the orbit's plane around the line to the centre, in degrees.</summary>
    public float Direction { get; init; }

    /// <summary>Speed in degrees per second.</summary>
    public float Speed { get; init; }

    /// <summary>Half axes of the ellipse, relative to the initial distance from the centre.</summary>
    public Vector2 Axis { get; init; } = new(2, 1);

    public Vector2 Offset { get; init; }

    private float _distance;
    private Quaternion _plane;
    private float _angle;

    protected override void OnShown()
    {
        Vector3 way = Center.Position - Transform.Position, direction = NormalizeOrZero(way);
        Vector3 side = Vector3.Transform(NormalizeOrZero(Vector3.Cross(direction, Vector3.UnitY)), Quaternion.CreateFromAxisAngle(direction, Direction * MathF.PI / 180));
        _angle = 0;
        _distance = way.Length();
        _plane = Rotations.FromTo(Vector3.UnitZ, Vector3.Cross(side, direction));
    }

    protected override void OnPhysicsStep()
    {
        _angle += Speed * Clock.Delta;
        Transform.Position = At(_angle);
    }

    private Vector3 At(float degrees)
    {
        (float sin, float cos) = MathF.SinCos(degrees * MathF.PI / 180);
        return Center.Position + Vector3.Transform(new Vector3(Offset + (_distance * Axis * new Vector2(sin, cos)), 0), _plane);
    }

    private static Vector3 NormalizeOrZero(Vector3 vector) => vector.Length() > 1e-5f ? Vector3.Normalize(vector) : default;
}
