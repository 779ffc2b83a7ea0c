/// <summary>A piece of something that has broken. Once it is loose it can be pushed about, until its time is up.</summary>
public sealed class FragmentLogic : Component, IPoolable
{
    /// <summary>Seconds that it stays when it is loose.</summary>
    public float deactivateTime { get; init; } = 2;

    private Body _body = null!;

    /// <summary>The first time it only comes loose.</summary>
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
