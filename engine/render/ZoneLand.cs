namespace Engine.Render;

/// <summary>Land of a planet with zones, their owners and the trails between them.</summary>
public sealed record ZoneLand
{
    public const int MaxZones = 12, MaxTrails = 48;

    public enum Owner
    {
        Player = 1,
        Enemy = 2,
        Boss = 3,
    }

    /// <summary>X, z and radius of each zone, and its owner.</summary>
    public required IReadOnlyList<(Vector3 Place, Owner Owner)> Zones { get; init; }

    /// <summary>Straight sections of the trails: x and z of the start, then x and z of the end.</summary>
    public required IReadOnlyList<Vector4> Trails { get; init; }

    /// <summary>Compares by value: each scene creates a new list, and the ground is only painted again if it differs.</summary>
    public bool Equals(ZoneLand? other) => other is not null && Zones.SequenceEqual(other.Zones) && Trails.SequenceEqual(other.Trails);

    public override int GetHashCode() => HashCode.Combine(Zones.Count, Trails.Count);
}
