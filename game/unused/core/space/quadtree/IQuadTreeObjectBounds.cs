namespace Orvane.Quellmark.Utils.QuadTree;

/// <summary>Returns the edges of an object for a <see cref="QuadTree{T}"/>. The top edge has the smaller y.</summary>
public interface IQuadTreeObjectBounds<in T>
{
    float GetTop(T obj);
    float GetBottom(T obj);
    float GetLeft(T obj);
    float GetRight(T obj);
}
