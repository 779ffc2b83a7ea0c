using System.Runtime.InteropServices;

namespace Engine.Render;

/// <summary>
/// A textured quad in the world, 56 bytes. Two vectors span it, so that the same record can face the viewer, be stretched
/// along a shot, or lie on the ground.
/// </summary>
[StructLayout(LayoutKind.Sequential, Pack = 4)]
public struct Sprite
{
    public Vector3 Center;
    private float _shape;
    public Vector3 AxisX;

    /// <summary>0: covers what is behind it; 1: only adds light.</summary>
    public float Additive;
    public Vector3 AxisY;

    /// <summary>Brightness. Above 1 the sprite glows.</summary>
    public float Intensity;

    /// <summary>Colours for the light and dark parts of the picture, as <see cref="Color.Pack"/> returns them. The alpha of Bright applies to the whole.</summary>
    public uint Bright, Dark;

    public SpriteShape Shape
    {
        readonly get => (SpriteShape)_shape;
        set => _shape = (float)value;
    }
}
