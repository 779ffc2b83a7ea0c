namespace Engine.Render;

/// <summary>Slabs laid around a building, in its direction, with a path to each of the round places near it.</summary>
/// <param name="Center">Its middle, seen from above.</param>
/// <param name="Yaw">In degrees.</param>
/// <param name="Radius">Of the paved ground around the middle.</param>
/// <param name="Places">X, z and radius of up to nine more.</param>
public sealed record Paving(Vector2 Center, float Yaw, float Radius, params Vector3[] Places)
{
    /// <summary>By the places themselves: each scene lists them anew, and the ground is only painted again when they differ.</summary>
    public bool Equals(Paving? other) => other is not null
        && (Center, Yaw, Radius) == (other.Center, other.Yaw, other.Radius) && Places.AsSpan().SequenceEqual(other.Places);

    public override int GetHashCode() => HashCode.Combine(Center, Yaw, Radius);
}
