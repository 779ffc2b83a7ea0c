using System.Runtime.InteropServices;

namespace Engine.Render;

/// <summary>One solid in the world, 60 bytes. The rows are those of a matrix for column vectors.</summary>
[StructLayout(LayoutKind.Sequential, Pack = 4)]
internal struct Instance
{
    public Vector4 Row0, Row1, Row2;
    public uint Tint, Cover;

    /// <summary>Light from fires nearby, as its root; 255 = 4. Alpha is the opacity.</summary>
    public uint Lamp;
}
