/// <summary>Names the rocks, plants and ruins that belong to a ground. Only a <see cref="MapTiler"/> sets them out.</summary>
public sealed class MapScenery : Component
{
    public required Template Template { get; init; }
}
