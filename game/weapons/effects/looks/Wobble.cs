/// <summary>Lets the body of a shot tumble, or tremble like a drop, while the shot flies straight on.</summary>
public sealed class Wobble : Component
{
    private const float TremblesPerSecond = 3;

    private float _time;
    private Vector3 _size;

    /// <summary>Radians a second, forward.</summary>
    public float Spin { get; init; }

    /// <summary>The share of its size by which it becomes longer and thinner, and back.</summary>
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
