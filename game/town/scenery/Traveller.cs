/// <summary>Something that moves on a route for ever.</summary>
public sealed record Traveller(Rig Rig, Route Route)
{
    /// <summary>In units a second.</summary>
    public required float Speed { get; init; }

    /// <summary>Distance on the route at the start.</summary>
    public float Start { get; init; }

    /// <summary>Distance to the right of the route.</summary>
    public float SideOffset { get; init; }

    /// <summary>Height above the ground.</summary>
    public float Height { get; init; }

    public float Size { get; init; } = 1;

    /// <summary>Animation. Its time is the distance travelled.</summary>
    public Movement? Move { get; init; }
}
