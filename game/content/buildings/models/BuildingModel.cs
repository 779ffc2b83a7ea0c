/// <summary>Model of a building: a rig with animated parts, glass, steam and lights. All instances share it.</summary>
/// <remarks>Forward is +z. The player sees buildings from above and from their left front, so signs and doors belong there.</remarks>
public sealed class BuildingModel
{
    private const int Body = 0;
    private const float Footprint = 7.6f;

    /// <summary>Direction to the player.</summary>
    public static readonly Vector3 ToViewer = Vector3.Normalize(new(-1, 0, 1));

    private readonly List<(int Part, PartMotion Move)> _motions = [], _boostMotions = [];
    private readonly List<(Shape Shape, float Opacity)> _glass = [];
    private readonly List<Vector3> _steam = [];
    private readonly List<BuildingLight> _lights = [], _boostLights = [];

    /// <param name="height">Height above the ground.</param>
    /// <param name="body">Builds all parts that do not move.</param>
    public BuildingModel(float height, Action<MeshBuilder> body)
    {
        Rig = new Rig { Height = height, Footprint = Footprint, ShadeReach = 3.2f, ShadeStrength = 0.8f };
        Rig.Add(ArmourKit.Hard(ArmourKit.White, body), -1, 0, 0, 0);
    }

    public Rig Rig { get; }

    public StateMachine States => field ??= BuildingStates.Of(this);

    /// <summary>Glass shapes with their opacity.</summary>
    public IReadOnlyList<(Shape Shape, float Opacity)> Glass => _glass;

    /// <summary>Positions of steam.</summary>
    public IReadOnlyList<Vector3> Steam => _steam;

    public IReadOnlyList<BuildingLight> Lights => _lights;

    /// <summary>Lights that are visible only during a boost.</summary>
    public IReadOnlyList<BuildingLight> BoostLights => _boostLights;

    /// <returns>Index of the part.</returns>
    public int Add(Shape shape, Vector3 joint, PartMotion? motion = null, int parent = Body, float yaw = 0)
    {
        int part = Rig.Add(new Part(shape, parent, joint) { Rest = Rotations.FromAngles(0, yaw, 0) });
        if (motion is not null)
            _motions.Add((part, motion));
        return part;
    }

    /// <summary>Adds a movement that a part has only during a boost.</summary>
    public void MoveBoosted(int part, PartMotion motion) => _boostMotions.Add((part, motion));

    public void AddGlass(Shape shape, float opacity) => _glass.Add((shape, opacity));

    public void AddSteam(Vector3 position) => _steam.Add(position);

    public void AddLight(Vector3 position, float radius, uint color, float intensity) => _lights.Add(new(position, radius, color, intensity));

    public void AddBoostLight(Vector3 position, float radius, uint color, float intensity) => _boostLights.Add(new(position, radius, color, intensity));

    public void Move(Pose pose, float seconds) => Move(_motions, pose, seconds);

    /// <summary>Applies the movements of a boosted building.</summary>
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
