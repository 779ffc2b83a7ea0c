/// <summary>Animates the model of a projectile in flight: tumbling, or changing its shape like a drop.</summary>
public sealed class Wobble : Component
{
    private const float TremblesPerSecond = 3;

    private float _time;
    private Vector3 _size;

    /// <summary>Radians per second, forward.</summary>
    public float Spin { get; init; }

    /// <summary>Relative change of the length. The width changes inversely.</summary>
    public float Tremble { get; init; }

    protected override void OnCreated() => _size = Transform.LocalScale;

    protected override void OnUpdate()
    {
        _time += Clock.Delta;
        if (Spin != 0)
            Transform.LocalRotation = Quaternion.CreateFromAxisAngle(Vector3.UnitX, _time * Spin % MathF.Tau);
        if (Tremble != 0)
        {
            float wide = Tremble * MathF.Sin(_time * TremblesPerSecond * MathF.Tau);
            Transform.LocalScale = _size * new Vector3(1 + wide, 1 - wide, 1 - (wide * 0.7f));
        }
    }
}
