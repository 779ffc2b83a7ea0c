/// <summary>Look of a building: a rig whose parts move by themselves, glass, and places for steam and light. All copies share it.</summary>
/// <remarks>Forward = +z. Buildings are seen from above and from their left front: signs and doors belong there.</remarks>
public sealed class BuildingModel
{
    private const int Body = 0;
    private const float Footprint = 7.6f;

    /// <summary>Direction in which the player stands.</summary>
    public static readonly Vector3 ToViewer = Vector3.Normalize(new(-1, 0, 1));

    private readonly List<(int Part, PartMotion Move)> _motions = [], _boostMotions = [];
    private readonly List<(Shape Shape, float Opacity, int Part)> _glass = [];
    private readonly List<Vector3> _steam = [];
    private readonly List<BuildingLight> _lights = [], _boostLights = [];

    /// <param name="height">From the ground to the top.</param>
    /// <param name="body">Builds everything that stands still.</param>
    public BuildingModel(float height, Action<MeshBuilder> body)
    {
        Rig = new Rig { Height = height, Footprint = Footprint, ShadeReach = 3.2f, ShadeStrength = 0.8f };
        Rig.Add(ArmourKit.Hard(ArmourKit.White, body), -1, 0, 0, 0);
    }

    public Rig Rig { get; }

    public StateMachine States => field ??= BuildingStates.Of(this);

    /// <summary>Each with its opacity and the part that carries it.</summary>
    public IReadOnlyList<(Shape Shape, float Opacity, int Part)> Glass => _glass;

    /// <summary>Positions of steam.</summary>
    public IReadOnlyList<Vector3> Steam => _steam;

    public IReadOnlyList<BuildingLight> Lights => _lights;

    /// <summary>Only while a boost is active.</summary>
    public IReadOnlyList<BuildingLight> BoostLights => _boostLights;

    /// <returns>The index of the part.</returns>
    public int Add(Shape shape, Vector3 joint, PartMotion? motion = null, int parent = Body, float yaw = 0)
    {
        int part = Rig.Add(new Part(shape, parent, joint) { Rest = Rotations.FromAngles(0, yaw, 0) });
        if (motion is not null)
            _motions.Add((part, motion));
        return part;
    }

    /// <summary>Moves a part that otherwise rests while a boost is active.</summary>
    public void MoveBoosted(int part, PartMotion motion) => _boostMotions.Add((part, motion));

    public void AddGlass(Shape shape, float opacity, int part = Body) => _glass.Add((shape, opacity, part));

    public void AddSteam(Vector3 position) => _steam.Add(position);

    public void AddLight(Vector3 position, float radius, uint color, float intensity) => _lights.Add(new(position, radius, color, intensity));

    public void AddBoostLight(Vector3 position, float radius, uint color, float intensity) => _boostLights.Add(new(position, radius, color, intensity));

    public void Move(Pose pose, float seconds) => Move(_motions, pose, seconds);

    /// <summary>The movement while a boost is active.</summary>
    public void MoveBoosted(Pose pose, float seconds)
    {
        Move(_motions, pose, seconds * 3);
        Move(_boostMotions, pose, seconds);
    }

    private static void Move(List<(int Part, PartMotion Move)> motions, Pose pose, float seconds)
    {
        foreach ((int part, PartMotion move) in motions)
            move(pose, part, seconds);
    }
}
