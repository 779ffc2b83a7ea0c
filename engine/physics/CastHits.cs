namespace Engine.Physics;

/// <summary>The nearest hits of a cast, sorted by distance.</summary>
internal ref struct CastHits(Span<CastHit> found, float length)
{
    private readonly Span<CastHit> _found = found;

    public int Count { get; private set; }

    /// <summary>Max distance of a further hit. Colliders beyond it can be skipped.</summary>
    public float Reach { get; private set; } = length;

    public void Add(in CastHit hit)
    {
        bool isFull = Count == _found.Length;
        if (isFull && (Count == 0 || hit.Distance >= _found[^1].Distance))
            return;
        int at = isFull ? Count - 1 : Count++;
        for (; at > 0 && _found[at - 1].Distance > hit.Distance; at--)
            _found[at] = _found[at - 1];
        _found[at] = hit;
        if (Count == _found.Length)
            Reach = _found[^1].Distance;
    }
}
