using System.Runtime.InteropServices;

namespace Engine.Render;

/// <summary>A vertex in the format of the GPU buffer: 20 bytes.</summary>
[StructLayout(LayoutKind.Sequential, Pack = 1)]
public struct Vertex
{
    public Vector3 Position;
    public sbyte NormalX, NormalY, NormalZ, Gloss;
    public byte R, G, B, Glow;
}
