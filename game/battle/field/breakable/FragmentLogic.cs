/// <summary>Fragment of a broken object. Once loose it can be pushed, and returns to its pool after a delay.</summary>
public sealed class FragmentLogic : Component, IPoolable
{
    /// <summary>Seconds from coming loose to the return to the pool.</summary>
    public float deactivateTime { get; init; } = 2;

    private Body _body = null!;

    /// <summary>Makes the fragment loose. If it already is, pushes it away from a position.</summary>
    public void Crack(float power, Vector3 hitPos)
    {
        if (!_body.IsKinematic)
        {
            _body.Push((Transform.Position - hitPos).WithY(0).Normalized() * power);
            return;
        }
        _body.IsKinematic = false;
        ObjectPools.ReturnDelayed(this, deactivateTime);
    }

    public void InitOnGotFromPool()
    {
        if (Object.Layer == Layers.Wrecked)
            Crack(1, Transform.Position);
    }

    public void DisposeOnReturnedToPool() => _body.IsKinematic = true;

    protected override void OnCreated()
    {
        _body = Object.Get<Body>()!;
        _body.IsKinematic = true;
    }
}
