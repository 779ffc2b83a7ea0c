namespace Engine.Physics;

/// <summary>Shapes in one contiguous array, so that a query does not touch their colliders.</summary>
internal sealed class ShapeList<TShape> where TShape : struct, IShape
{
    private readonly GroundPlan _plan = new();
    private TShape[] _shapes = [];
    private Collider[] _owners = [];
    private int _count;

    /// <summary>Adds or updates the collider's shape.</summary>
    public void Put(Collider owner, in TShape shape)
    {
        if (owner.Slot < 0)
        {
            if (_count == _shapes.Length)
            {
                int length = Math.Max(GroundPlan.Group, _count * 2);
                _plan.Resize(length);
                Array.Resize(ref _shapes, length);
                Array.Resize(ref _owners, length);
            }
            owner.Slot = _count++;
            _owners[owner.Slot] = owner;
        }
        _shapes[owner.Slot] = shape;
        _plan.Put(owner.Slot, shape.Center, shape.GroundRadius);
    }

    public void Remove(Collider owner)
    {
        int last = --_count;
        _shapes[owner.Slot] = _shapes[last];
        _plan.Move(last, owner.Slot);
        _owners[owner.Slot] = _owners[last];
        _owners[owner.Slot].Slot = owner.Slot;
        _owners[last] = null!;
        owner.Slot = -1;
    }

    public void Cast<TMover>(in TMover mover, in Cast cast, ref CastHits hits) where TMover : struct, ICastable<TShape>
    {
        for (int first = 0; first < _count; first += GroundPlan.Group)
        {
            for (uint near = _plan.FindNear(first, mover.Center, cast.Direction * hits.Reach, mover.GroundRadius); near != 0; near &= near - 1)
            {
                int i = first + BitOperations.TrailingZeroCount(near);
                if (i >= _count)
                    return;
                if (!mover.Hits(_shapes[i], cast.Direction, hits.Reach, out CastHit hit))
                {
                    if (!cast.HasStart || !mover.Overlaps(_shapes[i]))
                        continue;
                    hit = new CastHit(_owners[i].ClosestPoint(mover.Center), -cast.Direction, 0, null);
                }
                if (cast.WithTriggers || !_owners[i].IsTrigger)
                    hits.Add(hit with { Collider = _owners[i] });
            }
        }
    }

    /// <returns>Number of colliders in <paramref name="found"/>.</returns>
    public int Overlap<TMover>(in TMover mover, Span<Collider> found, int count) where TMover : struct, ICastable<TShape>
    {
        for (int first = 0; first < _count; first += GroundPlan.Group)
        {
            for (uint near = _plan.FindNear(first, mover.Center, default, mover.GroundRadius); near != 0; near &= near - 1)
            {
                int i = first + BitOperations.TrailingZeroCount(near);
                if (i >= _count || count == found.Length)
                    return count;
                if (mover.Overlaps(_shapes[i]) && !_owners[i].IsTrigger)
                    found[count++] = _owners[i];
            }
        }
        return count;
    }
}
