/// <summary>Goes round and round.</summary>
public sealed class Circler : Component
{
    public required Vector3 Middle { get; init; }
    public required float Radius { get; init; }

    protected override void OnUpdate()
    {
        (float sin, float cos) = MathF.SinCos((float)Clock.Now * 6);
        Transform.Position = Middle + (new Vector3(cos, 0, sin) * Radius);
    }
}
