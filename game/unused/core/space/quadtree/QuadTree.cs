namespace Orvane.Quellmark.Utils.QuadTree;

/// <summary>Quadtree for rectangles. A node splits into four when it is full.</summary>
/// <remarks>Each object is stored only in the first node that it touches, so a search in another node does not find it.</remarks>
public sealed class QuadTree<T>(float x, float y, float width, float height, IQuadTreeObjectBounds<T> objectBounds,
    int maxObjects = 10, int maxLevel = 5, int currentLevel = 0) where T : notnull
{
    private readonly HashSet<T> _objects = [];          // empty if the node has children
    private QuadTree<T>[] _children = [];               // empty, or top left, top right, bottom left, bottom right

    public QuadTree(float width, float height, IQuadTreeObjectBounds<T> objectBounds, int maxObjects = 10, int maxLevel = 5, int currentLevel = 0)
        : this(0, 0, width, height, objectBounds, maxObjects, maxLevel, currentLevel) { }

    public QuadTree(Vector2 size, IQuadTreeObjectBounds<T> objectBounds, int maxObjects = 10, int maxLevel = 5, int currentLevel = 0)
        : this(size.X, size.Y, objectBounds, maxObjects, maxLevel, currentLevel) { }

    public QuadTree(Vector2 position, Vector2 size, IQuadTreeObjectBounds<T> objectBounds, int maxObjects = 10, int maxLevel = 5, int currentLevel = 0)
        : this(position.X, position.Y, size.X, size.Y, objectBounds, maxObjects, maxLevel, currentLevel) { }

    public QuadTreeRect Area { get; } = new(x, y, width, height);
    public int CurrentLevel { get; } = currentLevel;
    public int MaxLevel { get; } = maxLevel;
    public int MaxObjects { get; } = maxObjects;

    /// <returns>False if the object is outside the node.</returns>
    public bool Insert(T obj)
    {
        ArgumentNullException.ThrowIfNull(obj);
        if (!Area.Touches(objectBounds.GetLeft(obj), objectBounds.GetTop(obj), objectBounds.GetRight(obj), objectBounds.GetBottom(obj)))
            return false;
        if (_children.Length > 0)
        {
            _ = _children.Any(child => child.Insert(obj));
            return true;
        }
        _objects.Add(obj);
        if (_objects.Count > MaxObjects && CurrentLevel < MaxLevel)
            Quarter();
        return true;
    }

    public void InsertRange(IEnumerable<T> objects)
    {
        foreach (T obj in objects)
            Insert(obj);
    }

    /// <summary>Returns all objects of the nodes that a rectangle touches, including distant objects.</summary>
    public T[] FindObjects(Rect rect)
    {
        var found = new HashSet<T>();
        Collect(rect, found);
        return [.. found];
    }

    public T[] FindObjects(T bounds) => FindObjects(Rect.FromCorners(
        new(objectBounds.GetLeft(bounds), objectBounds.GetTop(bounds)),
        new(objectBounds.GetRight(bounds), objectBounds.GetBottom(bounds))));

    public int Count() => _objects.Count + _children.Sum(child => child.Count());

    public void Clear()
    {
        _children = [];
        _objects.Clear();
        Area.IsOverlapped = false;
    }

    /// <summary>Returns the areas of all nodes. Parents come before their children.</summary>
    public QuadTreeRect[] GetGrid() => [Area, .. _children.SelectMany(child => child.GetGrid())];

    private void Collect(Rect rect, HashSet<T> found)
    {
        foreach (QuadTree<T> child in _children)
            child.Collect(rect, found);
        if (_children.Length > 0 || !Area.Touches(rect.X, rect.Y, rect.X + rect.Width, rect.Y + rect.Height))
            return;
        Area.IsOverlapped = true;
        found.UnionWith(_objects);
    }

    private void Quarter()
    {
        _children = [Part(Area.X, Area.Y), Part(Area.CenterX, Area.Y), Part(Area.X, Area.CenterY), Part(Area.CenterX, Area.CenterY)];
        InsertRange(_objects);
        _objects.Clear();

        QuadTree<T> Part(float left, float top) =>
            new(left, top, Area.HalfWidth, Area.HalfHeight, objectBounds, MaxObjects, MaxLevel, CurrentLevel + 1);
    }
}
