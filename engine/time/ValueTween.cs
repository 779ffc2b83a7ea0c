namespace Engine.Time;

/// <summary>Tweens a value from its value at the start to a target value.</summary>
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
    private bool _hasStarted;

    private protected override float LoopLength => seconds;

    private protected override void Apply(float progress)
    {
        if (!_hasStarted)
            _from = get(owner);
        _hasStarted = true;
        set(owner, blend(_from, to, progress));
    }

    private protected override void Rewind()
    {
        if (_hasStarted)
            set(owner, _from);
    }
}
