namespace Engine.Physics;

/// <summary>Shapes side by side in one array, so that a query runs through them without asking their colliders.</summary>
internal sealed class ShapeList<TShape> where TShape : struct
{
    private TShape[] _shapes = [];
    private Collider[] _owners = [];
    private int _count;

    /// <summary>Writes the collider's shape, and makes room for it when it is new.</summary>
    public void Put(Collider owner, in TShape shape)
    {
        if (owner.Slot < 0)
        {
            if (_count == _shapes.Length)
            {
                int length = Math.Max(8, _count * 2);
                Array.Resize(ref _shapes, length);
                Array.Resize(ref _owners, length);
            }
            owner.Slot = _count++;
            _owners[owner.Slot] = owner;
        }
        _shapes[owner.Slot] = shape;
    }

    public void Remove(Collider owner)
    {
        int last = --_count;
        _shapes[owner.Slot] = _shapes[last];
        _owners[owner.Slot] = _owners[last];
        _owners[owner.Slot].Slot = owner.Slot;
        _owners[last] = null!;
        owner.Slot = -1;
    }

    public void Cast<TMover>(in TMover mover, in Cast cast, ref CastHits hits) where TMover : struct, IMeets<TShape>
    {
        for (int i = 0; i < _count; i++)
        {
            if (!mover.Meets(_shapes[i], cast.Direction, hits.Reach, out CastHit hit))
            {
                if (!cast.HasStart || !mover.Overlaps(_shapes[i]))
                    continue;
                hit = new CastHit(_owners[i].ClosestPoint(cast.From), -cast.Direction, 0, null);
            }
            if (cast.WithTriggers || !_owners[i].IsTrigger)
                hits.Add(hit with { Collider = _owners[i] });
        }
    }

    /// <returns>How many of <paramref name="found"/> are filled now.</returns>
    public int Overlap<TMover>(in TMover mover, bool withTriggers, Span<Collider> found, int count) where TMover : struct, IMeets<TShape>
    {
        for (int i = 0; i < _count && count < found.Length; i++)
        {
            if (mover.Overlaps(_shapes[i]) && (withTriggers || !_owners[i].IsTrigger))
                found[count++] = _owners[i];
        }
        return count;
    }
}
