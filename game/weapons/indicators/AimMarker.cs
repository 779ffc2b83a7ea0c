/// <summary>What the player sees on the ground while a turret's skill is aimed.</summary>
public readonly record struct AimMarker
{
    /// <summary>For a direct shot: it runs on through the point.</summary>
    public static AimMarker InfiniteLine => default;

    /// <summary>For an arc: it ends where the shot comes down.</summary>
    public static AimMarker LineToPoint => new() { EndsAtPoint = true };

    /// <summary>It runs on, but its ring stands on the point.</summary>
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
