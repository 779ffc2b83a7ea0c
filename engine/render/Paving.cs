namespace Engine.Render;

/// <summary>Pavement around a building, aligned with it, with a path to each of the circles near it.</summary>
/// <param name="Center">Centre in the top view.</param>
/// <param name="Yaw">Rotation in degrees.</param>
/// <param name="Radius">Radius of the pavement around the centre.</param>
/// <param name="Places">X, z and radius of up to nine more circles.</param>
public sealed record Paving(Vector2 Center, float Yaw, float Radius, params Vector3[] Places)
{
    /// <summary>Compares the circles by value: each scene creates a new list, and the ground is only painted again if it differs.</summary>
    public bool Equals(Paving? other) => other is not null
        && (Center, Yaw, Radius) == (other.Center, other.Yaw, other.Radius) && Places.AsSpan().SequenceEqual(other.Places);

    public override int GetHashCode() => HashCode.Combine(Center, Yaw, Radius);
}
