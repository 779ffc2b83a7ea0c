using System.Runtime.InteropServices;

namespace Engine.Render;

/// <summary>
/// A flat picture in the world, 56 bytes. Two vectors span it, so the same record draws a puff of smoke that faces the
/// viewer, a tracer stretched along its flight, and a glow or a stain on the ground.
/// </summary>
[StructLayout(LayoutKind.Sequential, Pack = 4)]
public struct Sprite
{
    public Vector3 Center;
    private float _shape;
    public Vector3 AxisX;

    /// <summary>0 covers what is behind it, 1 only adds light.</summary>
    public float Additive;
    public Vector3 AxisY;

    /// <summary>Above 1 the colour begins to glow.</summary>
    public float Intensity;

    /// <summary>Colours for the light and the dark parts of the picture, from <see cref="Color.Pack"/>. The first one's alpha is that of the whole.</summary>
    public uint Bright, Dark;

    public SpriteShape Shape
    {
        readonly get => (SpriteShape)_shape;
        set => _shape = (float)value;
    }
}
