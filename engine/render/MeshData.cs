namespace Engine.Render;

public sealed record MeshData(Vertex[] Vertices, ushort[] Indices);
