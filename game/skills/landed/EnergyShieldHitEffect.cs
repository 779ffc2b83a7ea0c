/// <summary>Rings that spread over a dome from the last hit and fade.</summary>
public sealed class EnergyShieldHitEffect : Visual
{
    private const float FramesPerSecond = 60, Spread = 3, MinStrength = 0.02f;

    public required Brush Ring { get; init; }

    /// <summary>Radius of the ring at the moment of the hit.</summary>
    public float Radius { get; init; } = 1;

    public float Distortion { get; init; } = 0.3f;
    public float Frequency { get; init; } = 50;

    /// <summary>Remaining share of distortion and frequency after 1/60 second.</summary>
    public float Damper { get; init; } = 0.9f;

    private Vector3 _jiggleSpherePosition;
    private float _distortionAmount, _jiggleFrequency, _hitRadius;

    /// <param name="point">Position of the hit in the world.</param>
    public void Hit(Vector3 point)
    {
        _jiggleSpherePosition = point;
        (_distortionAmount, _jiggleFrequency, _hitRadius) = (Distortion, Frequency, Radius);
    }

    /// <summary>Draws the rings on the surface of the dome, whose centre is this object.</summary>
    public override void Draw(IDrawList list)
    {
        float strength = _distortionAmount / Distortion;
        if (strength < MinStrength)
            return;
        var turn = Rotations.FromTo(Vector3.UnitZ, (_jiggleSpherePosition - Transform.Position).Normalized());
        Vector3 x = Vector3.Transform(Vector3.UnitX, turn), y = Vector3.Transform(Vector3.UnitY, turn);
        float radius = (_hitRadius * (1 + (Spread * (1 - strength)))) + (_distortionAmount * MathF.Sin(_jiggleFrequency));
        Ring.Paint(list, _jiggleSpherePosition, x * radius, y * radius, strength);
        Ring.Paint(list, _jiggleSpherePosition, x * (radius * 0.55f), y * (radius * 0.55f), strength * strength);
    }

    /// <summary>Fades in real time, so also during a pause.</summary>
    protected override void OnUpdate()
    {
        float left = MathF.Pow(Damper, Clock.RealDelta * FramesPerSecond);
        _distortionAmount *= left;
        _jiggleFrequency *= left;
    }
}
