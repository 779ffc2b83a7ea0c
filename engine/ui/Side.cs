namespace Engine.UI;

/// <summary>A corner, the middle of an edge, or the centre of a rectangle.</summary>
public enum Side
{
    TopLeft, Top, TopRight,
    Left, Middle, Right,
    BottomLeft, Bottom, BottomRight,
}
