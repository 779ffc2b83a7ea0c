namespace Engine.Render;

/// <summary>A mesh in GPU memory, and its instances in this frame.</summary>
internal sealed class MeshOnGpu : IDisposable
{
    private readonly MeshSet _set;
    private GeometryOnGpu? _near;

    public MeshOnGpu(object owner, Mesh mesh)
    {
        Owner = owner;
        _set = mesh.Data;
        Far = new GeometryOnGpu(_set.Far);
        Shadow = new GeometryOnGpu(_set.Shadow);
        Vector3 size = mesh.Bounds.Size;
        Size = MathF.Max(size.X, MathF.Max(size.Y, size.Z));
    }

    /// <summary>The renderer that uploaded the mesh. Another game in this process has its own.</summary>
    public object Owner { get; }

    /// <summary>Returns <see cref="Far"/> until the detailed mesh has been built, so that the camera does not wait for it.</summary>
    public GeometryOnGpu Near
    {
        get
        {
            if (_near is null && _set.TryGetNear() is { } data)
                _near = new GeometryOnGpu(data);
            return _near ?? Far;
        }
    }

    public GeometryOnGpu Far { get; }
    public GeometryOnGpu Shadow { get; }

    /// <summary>Length of the longest side in units.</summary>
    public float Size { get; }

    public InstanceList Solid { get; } = new();
    public InstanceList SeeThrough { get; } = new();

    /// <summary>Instances outside the picture whose shadows reach into it. They follow <see cref="Solid"/> in the frame's buffer.</summary>
    public InstanceList OnlyShadow { get; } = new();

    public void Dispose()
    {
        _near?.Dispose();
        Far.Dispose();
        Shadow.Dispose();
    }
}
