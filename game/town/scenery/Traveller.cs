/// <summary>Object that moves endlessly on a route.</summary>
public sealed record Traveller(Rig Rig, Route Route)
{
    /// <summary>Speed in units per second.</summary>
    public required float Speed { get; init; }

    /// <summary>Initial distance on the route.</summary>
    public float Start { get; init; }

    /// <summary>Distance to the right of the route.</summary>
    public float SideOffset { get; init; }

    /// <summary>Height above the ground.</summary>
    public float Height { get; init; }

    public float Size { get; init; } = 1;

    /// <summary>Animation, driven by the distance instead of time.</summary>
    public Movement? Move { get; init; }

    /// <returns>Position, direction, and distance covered since the start of the route.</returns>
    public (Vector2 Position, Vector2 Direction, double Distance) At(double time)
    {
        double distance = Start + (time * Speed);
        (Vector2 position, Vector2 direction) = Route.At(distance);
        return (position + (new Vector2(direction.Y, -direction.X) * SideOffset), direction, distance);
    }
}
