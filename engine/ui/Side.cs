namespace Engine.UI;

/// <summary>A place in a rectangle: a corner, the middle of an edge, or the middle.</summary>
public enum Side
{
    TopLeft, Top, TopRight,
    Left, Middle, Right,
    BottomLeft, Bottom, BottomRight,
}
