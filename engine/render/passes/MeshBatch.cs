using Raylib_cs;

namespace Engine.Render;

/// <summary>
/// All mesh instances of a frame. They are grouped by mesh and uploaded in one buffer for all passes. Each pass then draws
/// each mesh once.
/// </summary>
internal sealed unsafe class MeshBatch : IDisposable
{
    /// <summary>Pixels per unit above which the detailed meshes are drawn.</summary>
    private const float CloseView = 17;

    private readonly List<MeshOnGpu> _meshes = [];
    private Instance[] _upload = new Instance[4096];
    private uint _buffer;
    private int _bufferLength;

    /// <summary>Meshes that a pass draws: all of them without colours, small ones in low detail, large ones in high detail, or transparent ones.</summary>
    public enum Part { Shadows, Small, Big, SeeThrough }

    public int Draws { get; private set; }
    public int Instances { get; private set; }
    public int Triangles { get; private set; }

    public void Clear()
    {
        foreach (MeshOnGpu mesh in _meshes)
        {
            mesh.Solid.Clear();
            mesh.SeeThrough.Clear();
            mesh.OnlyShadow.Clear();
        }
    }

    public void Add(Mesh mesh, in Matrix4x4 world, in Appearance appearance, uint lamp)
    {
        if (appearance.Opacity <= 0)
            return;
        MeshOnGpu onGpu = FindOnGpu(mesh);
        ref Instance instance = ref (appearance.Opacity < 1 ? onGpu.SeeThrough : onGpu.Solid).Next();
        instance.Place(world);
        instance.Tint = appearance.Tint;
        instance.Cover = appearance.Cover;
        instance.Lamp = (lamp & 0xFFFFFF) | ((uint)(MathF.Min(appearance.Opacity, 1) * 255) << 24);
    }

    /// <summary>Adds an object outside the picture whose shadow reaches into it.</summary>
    public void AddShadow(Mesh mesh, in Matrix4x4 world) => FindOnGpu(mesh).OnlyShadow.Next().Place(world);

    public void Upload()
    {
        int total = 0;
        foreach (MeshOnGpu mesh in _meshes)
            total += mesh.Solid.Count + mesh.OnlyShadow.Count + mesh.SeeThrough.Count;
        if (total > _upload.Length)
            Array.Resize(ref _upload, Math.Max(total, _upload.Length * 2));

        int start = 0;
        foreach (MeshOnGpu mesh in _meshes)
            start = mesh.SeeThrough.CopyTo(_upload, mesh.OnlyShadow.CopyTo(_upload, mesh.Solid.CopyTo(_upload, start)));

        if (_bufferLength < _upload.Length)
        {
            if (_buffer != 0)
                Rlgl.UnloadVertexBuffer(_buffer);
            _buffer = Rlgl.LoadVertexBuffer(null, _upload.Length * sizeof(Instance), true);
            _bufferLength = _upload.Length;
        }
        Gl.Renew(_buffer, _bufferLength * sizeof(Instance));
        fixed (Instance* first = _upload)
            Rlgl.UpdateVertexBuffer(_buffer, first, total * sizeof(Instance), 0);
        (Instances, Draws, Triangles) = (total, 0, 0);
    }

    public void Draw(Part part, float pixelsPerUnit, float finePixels)
    {
        bool isClose = pixelsPerUnit > CloseView;
        foreach (MeshOnGpu mesh in _meshes)
        {
            bool isBig = isClose || mesh.Size * pixelsPerUnit > finePixels;
            if (part is Part.Small or Part.Big && isBig != (part == Part.Big))
                continue;
            InstanceList places = part == Part.SeeThrough ? mesh.SeeThrough : mesh.Solid;
            GeometryOnGpu geometry = part switch
            {
                Part.Shadows => isClose ? mesh.Far : mesh.Shadow,
                _ => isBig ? mesh.Near : mesh.Far,
            };
            int count = places.Count + (part == Part.Shadows ? mesh.OnlyShadow.Count : 0);
            if (count == 0 || geometry.Indices == 0)
                continue;
            geometry.Draw(_buffer, places.Start, count);
            Draws++;
            Triangles += geometry.Indices / 3 * count;
        }
        Rlgl.DisableVertexArray();
    }

    public void Dispose()
    {
        foreach (MeshOnGpu mesh in _meshes)
            mesh.Dispose();
        if (_buffer != 0)
            Rlgl.UnloadVertexBuffer(_buffer);
    }

    private MeshOnGpu FindOnGpu(Mesh mesh)
    {
        if (mesh.OnGpu?.Owner != this)
        {
            mesh.OnGpu = new MeshOnGpu(this, mesh);
            _meshes.Add(mesh.OnGpu);
        }
        return mesh.OnGpu;
    }
}
