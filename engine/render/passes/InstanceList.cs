namespace Engine.Render;

/// <summary>All instances of one mesh in this frame. It never shrinks, so it soon stops allocating.</summary>
internal sealed class InstanceList
{
    private Instance[] _items = new Instance[4];

    public int Count { get; private set; }

    /// <summary>Index of the first instance in the frame's buffer.</summary>
    public int Start { get; private set; }

    public void Clear() => Count = 0;

    public ref Instance Next()
    {
        if (Count == _items.Length)
            Array.Resize(ref _items, Count * 2);
        return ref _items[Count++];
    }

    /// <returns>Index for the next list.</returns>
    public int CopyTo(Instance[] buffer, int start)
    {
        Start = start;
        Array.Copy(_items, 0, buffer, start, Count);
        return start + Count;
    }
}
