using System.Runtime.InteropServices;

namespace Engine.Render;

/// <summary>One vertex as the graphics card gets it: 20 bytes.</summary>
[StructLayout(LayoutKind.Sequential, Pack = 1)]
public struct Vertex
{
    public Vector3 Position;
    public sbyte NormalX, NormalY, NormalZ, Gloss;
    public byte R, G, B, Glow;
}
