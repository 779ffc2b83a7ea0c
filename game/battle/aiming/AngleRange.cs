/// <summary>Angle range in degrees: total width and centre.</summary>
public readonly record struct AngleRange(float Range, float Direction)
{
    private float Min => Direction - (Range / 2);
    private float Max => Direction + (Range / 2);

    public bool Contains(float angle) => angle >= Min && angle <= Max;

    public float Clamp(float angle) => MathF.Max(Min, MathF.Min(Max, angle));
}
