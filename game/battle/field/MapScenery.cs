/// <summary>Template with the rocks, plants and ruins of a ground. Only <see cref="MapTiler"/> creates it.</summary>
public sealed class MapScenery : Component
{
    public required Template Template { get; init; }
}
