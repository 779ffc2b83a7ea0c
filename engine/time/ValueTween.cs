namespace Engine.Time;

/// <summary>Leads a value from what it is when the tween begins to what it shall be.</summary>
internal sealed class ValueTween<TOwner, TValue>(
    TOwner owner,
    TValue to,
    float seconds,
    Func<TOwner, TValue> get,
    Action<TOwner, TValue> set,
    Func<TValue, TValue, float, TValue> blend) : Tween(owner, Ease.OutQuad)
    where TOwner : EngineObject
{
    private TValue _from = default!;
    private bool _hasBegun;

    private protected override float LoopLength => seconds;

    private protected override void Apply(float progress)
    {
        if (!_hasBegun)
            _from = get(owner);
        _hasBegun = true;
        set(owner, blend(_from, to, progress));
    }

    private protected override void Rewind()
    {
        if (_hasBegun)
            set(owner, _from);
    }
}
