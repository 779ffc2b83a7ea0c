using System.Runtime.InteropServices;

namespace Engine.UI;

/// <summary>A box, letter or picture in the format of the GPU buffer: 96 bytes.</summary>
[StructLayout(LayoutKind.Sequential)]
internal struct Record
{
    public const float Box = 0, Letter = 1, Picture = 2, Slope = 3, Hole = 4;

    public Vector2 Center, Half;                    // in pixels from the upper left corner of the screen
    public float Radius, Border, Blur, Drop;        // of pictures: unused, light, sweep from, sweep to
    public Vector4 Source;                          // of boxes: sweep from, sweep to, inner light and its width; of slopes: both ends, and which side is filled; of holes: their center and half their size; else texels
    public Vector4 Clip;
    public float Kind, Fade, Grey, Turn;
    public uint Top, Bottom, Edge, Shade;
}
