namespace Engine.Render;

/// <summary>All places in which one mesh is seen in this frame. It grows and never shrinks, so soon nothing is allocated any more.</summary>
internal sealed class InstanceList
{
    private Instance[] _items = new Instance[4];

    public int Count { get; private set; }

    /// <summary>Where it begins in the buffer of the frame.</summary>
    public int Start { get; private set; }

    public void Clear() => Count = 0;

    public ref Instance Next()
    {
        if (Count == _items.Length)
            Array.Resize(ref _items, Count * 2);
        return ref _items[Count++];
    }

    /// <returns>Where the next list begins.</returns>
    public int CopyTo(Instance[] buffer, int start)
    {
        Start = start;
        Array.Copy(_items, 0, buffer, start, Count);
        return start + Count;
    }
}
