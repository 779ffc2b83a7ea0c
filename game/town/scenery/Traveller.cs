/// <summary>Something that moves on a route for ever.</summary>
public sealed record Traveller(Rig Rig, Route Route)
{
    /// <summary>In units a second.</summary>
    public required float Speed { get; init; }

    /// <summary>Distance on the route at the start.</summary>
    public float Start { get; init; }

    /// <summary>Distance to the right of the route.</summary>
    public float Aside { get; init; }

    /// <summary>Above the ground.</summary>
    public float Height { get; init; }

    public float Size { get; init; } = 1;

    /// <summary>Its time is the distance travelled, in units.</summary>
    public Movement? Move { get; init; }
}
