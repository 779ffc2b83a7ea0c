namespace Engine.Render;

/// <summary>
/// The same solid three times: for close views; for the battle's camera, where a limb is four pixels wide; and without
/// colours and normals for the shadow map, which lets neighbouring faces share all their corners.
/// </summary>
/// <param name="near">Built when something is seen from near: it costs several times as much as the others.</param>
/// <param name="far">For the battle's camera.</param>
/// <param name="shadow">Positions only.</param>
public sealed class MeshSet(Func<MeshData> near, MeshData far, MeshData shadow)
{
    /// <summary>Two at a time, so that the game keeps enough processors.</summary>
    private static readonly TaskFactory s_background = new(new ConcurrentExclusiveSchedulerPair(TaskScheduler.Default, 2).ConcurrentScheduler);

    private readonly Lazy<MeshData> _near = new(near);
    private Task? _building;

    public MeshData Near => _near.Value;
    public MeshData Far => far;
    public MeshData Shadow => shadow;

    /// <summary>Returns null while it is being built in the background. The first call starts that.</summary>
    internal MeshData? TryGetNear()
    {
        if (_near.IsValueCreated)
            return _near.Value;
        _building ??= s_background.StartNew(() => _near.Value);
        return _building.IsFaulted ? _near.Value : null;        // which throws what went wrong
    }
}
