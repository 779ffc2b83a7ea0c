namespace Engine.Render;

/// <summary>A random number in a range, <c>Speed = (4, 12)</c>, or a fixed number, <c>Speed = 4</c>.</summary>
public readonly record struct FloatRange(float Min, float Max)
{
    public static implicit operator FloatRange(float value) => new(value, value);

    public static implicit operator FloatRange((float Min, float Max) range) => new(range.Min, range.Max);

    public float Pick(RandomNumbers random) => random.Range(Min, Max);
}
