namespace Engine.Render;

/// <summary>A mesh, built at its first use. A run without a window builds none.</summary>
/// <remarks>Keep it in a static field or a shared model, so that all copies of a template share it.</remarks>
public sealed class Mesh(Func<MeshSet> build)
{
    private readonly Lazy<MeshSet> _data = new(build);
    private Bounds? _bounds;

    public MeshSet Data => _data.Value;

    internal bool IsBuilt => _data.IsValueCreated;

    /// <summary>Bounding box in local space.</summary>
    public Bounds Bounds => _bounds ??= Bounds.Around(Data.Far.Vertices.Select(vertex => vertex.Position));

    /// <summary>Cached here so that the renderer needs no lookup.</summary>
    internal MeshOnGpu? OnGpu { get; set; }
}
