namespace Engine.Render;

/// <summary>Somewhere between two numbers: <c>Speed = (4, 12)</c>, or always the same: <c>Speed = 4</c>.</summary>
public readonly record struct Between(float Least, float Most)
{
    public static implicit operator Between(float value) => new(value, value);

    public static implicit operator Between((float Least, float Most) ends) => new(ends.Least, ends.Most);

    public float Pick(RandomNumbers random) => random.Range(Least, Most);
}
