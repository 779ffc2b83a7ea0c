namespace Engine.Render;

/// <summary>A solid that can be drawn. It is built when somebody first needs it, so a run without a window builds none.</summary>
/// <remarks>Copies of a template share it: keep it in a static field or a shared model, never make one for each copy.</remarks>
public sealed class Mesh(Func<MeshSet> build)
{
    private readonly Lazy<MeshSet> _data = new(build);
    private Bounds? _bounds;

    public MeshSet Data => _data.Value;

    internal bool IsBuilt => _data.IsValueCreated;

    /// <summary>The box around it, in its own axes.</summary>
    public Bounds Bounds => _bounds ??= Bounds.Around(Data.Far.Vertices.Select(vertex => vertex.Position));

    /// <summary>Kept here so that the renderer finds it without a search.</summary>
    internal MeshOnGpu? OnGpu { get; set; }
}
