namespace Engine.Physics;

/// <summary>What is asked of a cast, whatever its shape.</summary>
internal readonly struct Cast(Vector3 direction, float length, LayerMask layers, bool withTriggers)
{
    /// <summary>Across any scene. What is longer would only cost precision.</summary>
    private const float Farthest = 10_000;

    /// <summary>Direction of length 1, or zero for a shape that does not move.</summary>
    public Vector3 Direction { get; } = direction.LengthSquared() > 1e-10f ? Vector3.Normalize(direction) : default;

    public float Length { get; } = MathF.Min(length, Farthest);

    public LayerMask Layers { get; } = layers;
    public bool WithTriggers { get; } = withTriggers;

    /// <summary>It also finds what it starts in.</summary>
    public bool HasStart { get; init; }
}
