using System.Runtime.InteropServices;

namespace Engine.Render;

/// <summary>A mesh instance in the format of the GPU buffer: 60 bytes. The rows are those of a matrix for column vectors.</summary>
[StructLayout(LayoutKind.Sequential, Pack = 4)]
internal struct Instance
{
    public Vector4 Row0, Row1, Row2;
    public uint Tint, Cover;

    /// <summary>Light from nearby effects, as its square root; 255 = 4. Alpha is the opacity.</summary>
    public uint Lamp;

    public void Place(in Matrix4x4 world)
    {
        Row0 = new Vector4(world.M11, world.M21, world.M31, world.M41);
        Row1 = new Vector4(world.M12, world.M22, world.M32, world.M42);
        Row2 = new Vector4(world.M13, world.M23, world.M33, world.M43);
    }
}
