namespace Orvane.Quellmark;

/// <summary>Reads and writes the points of a line in world or local space, whatever space the line uses.</summary>
public static class LineRendererExtensions
{
    public enum SpaceType { Local, World }

    public static Vector3[] GetPositions(this Line line, SpaceType space) =>
        [.. Enumerable.Range(0, line.Count).Select(index => line.GetPosition(index, space))];

    public static Vector3 GetPosition(this Line line, int index, SpaceType space) => (line.IsInWorld, space) switch
    {
        (false, SpaceType.World) => line.Transform.ToWorld(line[index]),
        (true, SpaceType.Local) => line.Transform.ToLocal(line[index]),
        _ => line[index],
    };
}
