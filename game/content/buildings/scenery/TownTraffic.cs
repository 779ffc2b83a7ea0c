/// <summary>Everything that moves in the town: people, vehicles with ore, drones, and gulls over the pond.</summary>
public static class TownTraffic
{
    private const int People = 22;

    /// <summary>From the base to the building in the middle of the farthest row.</summary>
    private static readonly Route s_truckRoad = new([new(-70, -24), new(-54, -14.5f), new(-42, -10.5f), new(-28, -11.5f), .. Arc(-130, -8), new(0, 15)]);

    /// <summary>Routes of the people. They keep clear of the trucks.</summary>
    private static readonly Route[] s_paths =
    [
        new([new(-70, -27.6f), new(-54, -18.1f), new(-42, -14), new(-29, -14.9f), new(-24, -17.8f)]),
        new([new(-23, -16.5f), .. Arc(-146, -230), new(23, -16.5f)]), new([.. Arc(14, 52), new(23, 16.5f)]), new([.. Arc(180, 90), new(22, 0)]),
        new([new(-53, 24), new(-47, 7), new(-38.5f, 3.5f)]), Route.Ellipse(default, new(TownGround.Ring.Z - 2.1f, TownGround.Ring.W - 2.1f)),
    ];

    public static IReadOnlyList<Traveller> Travellers => field ??=
    [
        .. Enumerable.Range(0, People).Select(i => Person(i, s_paths[i % s_paths.Length])),
        .. Enumerable.Range(0, 4).Select(i => new Traveller(TownVehicles.Haulers[i % 3], s_truckRoad)
            { Speed = 4.2f, Start = (i * s_truckRoad.Length / 2) + 20, SideOffset = 1.2f, Size = 0.74f }),
        Drone(new(-70, -30), new(60, 34), 11, 0), Drone(new(70, 30), new(-66, -12), 10, 70),
        .. Enumerable.Range(0, 7).Select(i => Gull(i, Route.Ellipse(new(44, 6), new Vector2(1.4f, 1) * (8 + 2.2f * (i % 3))))),
    ];

    /// <summary>People on the same route start at different positions and have different colours.</summary>
    private static Traveller Person(int index, Route route) => new(TownVehicles.Workers[index * 5 / 3 % 3], route)
    {
        Speed = 2.1f + 0.1f * (index * 7 % 5), Start = index * 0.618f % 1 * 2 * route.Length, SideOffset = 0.35f + 0.125f * (index * 3 % 4), Size = 0.78f, Move = TownVehicles.Walk,
    };

    /// <summary>The gulls start far from each other: abreast they look like one white strip.</summary>
    private static Traveller Gull(int index, Route route) => new(TownVehicles.Gull, route)
    {
        Speed = 5.5f, Start = index * 0.618f % 1 * route.Length, Height = 12.5f + index % 3, Size = 0.8f, Move = TownVehicles.Flap,
    };

    private static Traveller Drone(Vector2 from, Vector2 to, float height, float start) =>
        new(TownVehicles.Drone, new(from, to)) { Speed = 2.9f, Start = start, Height = height, Move = TownVehicles.Hover };

    /// <summary>Points on the ring road between two angles.</summary>
    private static IEnumerable<Vector2> Arc(float from, float to) =>
        Enumerable.Range(0, 13).Select(i => Route.OnEllipse(default, new(TownGround.Ring.Z, TownGround.Ring.W), float.Lerp(from, to, i / 12f)));
}
