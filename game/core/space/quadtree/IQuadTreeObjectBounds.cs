namespace Orvane.Quellmark.Utils.QuadTree;

/// <summary>Tells a <see cref="QuadTree{T}"/> how far its objects reach. The top is the smaller y.</summary>
public interface IQuadTreeObjectBounds<in T>
{
    float GetTop(T obj);
    float GetBottom(T obj);
    float GetLeft(T obj);
    float GetRight(T obj);
}
