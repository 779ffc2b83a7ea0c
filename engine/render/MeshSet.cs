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
    private readonly Lazy<MeshData> _near = new(near);

    public MeshData Near => _near.Value;
    public MeshData Far => far;
    public MeshData Shadow => shadow;
}
