/// <summary>Outline of an explosion's radius, for developers. Visible only while <see cref="DebugUtils"/> is enabled.</summary>
public sealed class ExplosionGizmo : Component
{
    private const int Points = 32;

    private static readonly Vector3[] s_axes = [Vector3.UnitX, Vector3.UnitY, Vector3.UnitZ];

    /// <summary>Seconds of game time.</summary>
    public required float duration { get; init; }

    public required Color color { get; init; }

    private Vector3 _position;
    private float _radius;
    private bool _isShown;
    private double _destroyTime;

    public void Init(Vector3 position, float radius)
    {
        Transform.Rotation = Rotations.FromAngles(0, 45, 0);
        (_position, _radius, _isShown, _destroyTime) = (position, radius, true, Clock.Now + duration);
    }

    protected override void OnUpdate()
    {
        if (!_isShown)
            return;
        Span<Vector3> circle = stackalloc Vector3[Points + 1];
        foreach (Vector3 axis in s_axes)
        {
            Vector3 start = new Vector3(axis.Y, axis.Z, axis.X) * _radius;
            for (int i = 0; i <= Points; i++)
                circle[i] = _position + Vector3.Transform(start, Quaternion.CreateFromAxisAngle(axis, MathF.Tau * i / Points));
            DebugUtils.DrawLine(circle, color, duration: 0);
        }
        if (Clock.HasReached(_destroyTime))
            Object.Destroy();
    }
}
