namespace Engine.Render;

/// <summary>
/// Three versions of a mesh: for close views, for the battle's camera, where a limb is four pixels wide, and for the
/// shadow map, without colours and normals, so that neighbouring faces share their vertices.
/// </summary>
/// <param name="near">Built at the first close view, because it takes several times as long as the others.</param>
/// <param name="far">Mesh for the battle's camera.</param>
/// <param name="shadow">Mesh with positions only.</param>
public sealed class MeshSet(Func<MeshData> near, MeshData far, MeshData shadow)
{
    /// <summary>Builds two at a time, so that the game keeps enough cores.</summary>
    private static readonly TaskFactory s_background = new(new ConcurrentExclusiveSchedulerPair(TaskScheduler.Default, 2).ConcurrentScheduler);

    private readonly Lazy<MeshData> _near = new(near);
    private Task? _building;

    public MeshData Near => _near.Value;
    public MeshData Far => far;
    public MeshData Shadow => shadow;

    /// <summary>Returns the detailed mesh, or null while it is built in the background. The first call starts that.</summary>
    internal MeshData? TryGetNear()
    {
        if (_near.IsValueCreated)
            return _near.Value;
        _building ??= s_background.StartNew(() => _near.Value);
        return _building.IsFaulted ? _near.Value : null;        // rethrows the exception
    }
}
