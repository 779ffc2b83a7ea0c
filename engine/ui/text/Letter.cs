namespace Engine.UI;

/// <summary>A letter or inline picture with its position in a text, in pixels.</summary>
internal struct Letter
{
    public int X, Y;
    public Color Color;

    public char Code;
    public int Phase;           // horizontal subpixel position, in quarters of a pixel

    public Picture? Picture;
    public int Side;            // size of the picture

    // Of drawn letters: region in the atlas, and its corner.
    public Region Region;
    public int Left, Top;
}
