namespace Engine.UI;

/// <summary>A letter or an inline picture in its place in a text, in pixels.</summary>
internal struct Letter
{
    public int X, Y;
    public Color Color;

    public char Code;
    public int Phase;           // quarters of a pixel by which a letter stands further right

    public Picture? Picture;
    public int Side;            // of the picture

    // Of letters, once they have been drawn: their picture in the atlas, and its corner.
    public Region Region;
    public int Left, Top;
}
