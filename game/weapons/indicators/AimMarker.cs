/// <summary>Marker on the ground while a turret's skill is aimed.</summary>
public readonly record struct AimMarker
{
    /// <summary>Line for direct shots. Continues beyond the target point.</summary>
    public static AimMarker InfiniteLine => default;

    /// <summary>Line for shots in an arc. Ends at the target point.</summary>
    public static AimMarker LineToPoint => new() { EndsAtPoint = true };

    /// <summary>Line that continues beyond the target point, with a ring at the point.</summary>
    public static AimMarker LineThroughPoint => new() { MarksPoint = true };

    public bool EndsAtPoint { get; private init; }
    public bool MarksPoint { get; private init; }

    /// <summary>Length of a cone. 0 for a line.</summary>
    public float Length { get; private init; }

    /// <summary>Full angle of a cone, in degrees. 0 for a line.</summary>
    public float Degrees { get; private init; }

    public bool IsCone => Length > 0;

    public static AimMarker Cone(float length, float degrees) => new() { Length = length, Degrees = degrees };
}
