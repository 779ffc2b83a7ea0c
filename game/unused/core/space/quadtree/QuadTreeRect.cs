namespace Orvane.Quellmark.Utils.QuadTree;

/// <summary>Area of a node. The top edge has the smaller y.</summary>
public sealed class QuadTreeRect(float x, float y, float width, float height)
{
    public Rect Rect { get; } = new(x, y, width, height);

    /// <summary>True if a search has touched the area.</summary>
    public bool IsOverlapped { get; set; }

    public float X => Rect.X;
    public float Y => Rect.Y;
    public float Left => Rect.X;
    public float Right => Rect.X + Rect.Width;
    public float Top => Rect.Y;
    public float Bottom => Rect.Y + Rect.Height;
    public float HalfWidth => Rect.Width * 0.5f;
    public float HalfHeight => Rect.Height * 0.5f;
    public float CenterX => Rect.X + HalfWidth;
    public float CenterY => Rect.Y + HalfHeight;

    public bool Touches(float left, float top, float right, float bottom) =>
        right >= Left && left <= Right && top <= Bottom && bottom >= Top;
}
