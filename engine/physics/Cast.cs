namespace Engine.Physics;

/// <summary>Parameters of a cast, independent of the shape.</summary>
internal readonly struct Cast(Vector3 direction, float length, LayerMask layers)
{
    /// <summary>Max length of a cast. Longer than any scene; more would only cost precision.</summary>
    private const float Farthest = 10_000;

    /// <summary>Length 1, or zero for a shape that does not move.</summary>
    public Vector3 Direction { get; } = direction.LengthSquared() > 1e-10f ? Vector3.Normalize(direction) : default;

    public float Length { get; } = MathF.Min(length, Farthest);

    public LayerMask Layers { get; } = layers;
    public bool WithTriggers { get; init; }

    /// <summary>Includes colliders that overlap the shape at its start.</summary>
    public bool HasStart { get; init; }
}
