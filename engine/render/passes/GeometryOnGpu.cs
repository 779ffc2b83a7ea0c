using Raylib_cs;

namespace Engine.Render;

/// <summary>Vertices and triangles in GPU memory.</summary>
internal sealed unsafe class GeometryOnGpu : IDisposable
{
    private readonly uint _vertexArray, _vertices, _triangles;

    public GeometryOnGpu(MeshData data)
    {
        Indices = data.Indices.Length;
        if (Indices == 0)
            return;
        _vertexArray = Rlgl.LoadVertexArray();
        Rlgl.EnableVertexArray(_vertexArray);
        fixed (Vertex* first = data.Vertices)
            _vertices = Rlgl.LoadVertexBuffer(first, data.Vertices.Length * sizeof(Vertex), false);
        Gl.SetAttribute(0, 3, Gl.Float, sizeof(Vertex), 0);
        Gl.SetAttribute(1, 4, Gl.Byte, sizeof(Vertex), 12);
        Gl.SetAttribute(2, 4, Gl.UnsignedByte, sizeof(Vertex), 16);
        fixed (ushort* first = data.Indices)
            _triangles = Rlgl.LoadVertexBufferElement(first, Indices * sizeof(ushort), false);
        for (uint input = 3; input <= 8; input++)
        {
            Rlgl.EnableVertexAttribute(input);
            Rlgl.SetVertexAttributeDivisor(input, 1);
        }
        Rlgl.DisableVertexArray();
    }

    public int Indices { get; }

    /// <param name="instances">Buffer with the instances of the frame.</param>
    /// <param name="start">Index of this mesh's first instance.</param>
    /// <param name="count">Number of instances to draw.</param>
    public void Draw(uint instances, int start, int count)
    {
        Rlgl.EnableVertexArray(_vertexArray);
        Rlgl.EnableVertexBuffer(instances);
        // OpenGL 3.3 has no base instance, so the attributes point to this mesh's part of the buffer instead.
        int at = start * sizeof(Instance);
        for (uint i = 0; i < 3; i++)
        {
            Rlgl.SetVertexAttribute(3 + i, 4, Gl.Float, false, sizeof(Instance), at + ((int)i * 16));
            Rlgl.SetVertexAttribute(6 + i, 4, Gl.UnsignedByte, true, sizeof(Instance), at + 48 + ((int)i * 4));
        }
        Rlgl.DrawVertexArrayElementsInstanced(0, Indices, null, count);
    }

    public void Dispose()
    {
        if (Indices == 0)
            return;
        Rlgl.UnloadVertexArray(_vertexArray);
        Rlgl.UnloadVertexBuffer(_vertices);
        Rlgl.UnloadVertexBuffer(_triangles);
    }
}
