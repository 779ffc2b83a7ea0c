namespace Engine.Time;

/// <summary>Tweens, waits and calls on one timeline. Tweens that are added no longer run by themselves.</summary>
/// <remarks>
/// Configure a tween before you add it: its length is read then. Calls run only while the sequence plays forwards, but
/// also when it is completed early.
/// </remarks>
public sealed class Sequence : Tween
{
    private readonly record struct Item(float Start, float End, Tween? Tween, Action? Call);

    private const float BeforeStart = -1;

    private readonly List<Item> _items = [];    // sorted by start
    private float _lastStart;
    private float _length;
    private float _position = BeforeStart;

    internal Sequence(EngineObject owner) : base(owner, Ease.Linear) { }

    private protected override float LoopLength => _length;

    /// <summary>Starts the tween after everything added so far.</summary>
    public Sequence Append(Tween tween) => Insert(_length, tween);

    public Sequence Append(Action call) => Insert(_length, call);

    /// <summary>Starts the tween together with the last item added.</summary>
    public Sequence Join(Tween tween) => Insert(_lastStart, tween);

    public Sequence Insert(float at, Tween tween)
    {
        if (double.IsInfinity(tween.Length))
            throw new ArgumentException("A sequence cannot contain an endless tween: nothing after it would ever start.", nameof(tween));
        tween.IsInSequence = true;
        return Add(new Item(at, at + (float)tween.Length, tween, null));
    }

    public Sequence Insert(float at, Action call) => Add(new Item(at, at, null, call));

    public Sequence Wait(float seconds)
    {
        _length += seconds;
        return this;
    }

    private protected override void Apply(float progress)
    {
        float from = _position;
        _position = progress * _length;
        if (_position >= from)
            MoveForward(from);
        else
            MoveBack(from);
    }

    /// <summary>In reverse order: of two tweens of the same value, the first one has the original value.</summary>
    private protected override void Rewind()
    {
        for (int i = _items.Count - 1; i >= 0; i--)
        {
            if (_items[i].Start <= _position)
                _items[i].Tween?.Reset();
        }
        _position = BeforeStart;
    }

    private void MoveForward(float from)
    {
        for (int i = 0; i < _items.Count && !IsDone; i++)
        {
            Item item = _items[i];
            if (item.Start > _position)
                break;
            if (item.End <= from)
                continue;
            item.Call?.Invoke();
            item.Tween?.MoveTo(_position >= item.End ? item.Tween.Length : _position - item.Start);
        }
    }

    private void MoveBack(float from)
    {
        for (int i = _items.Count - 1; i >= 0; i--)
        {
            Item item = _items[i];
            if (item.Start < from && item.End > _position)
                item.Tween?.MoveTo(Math.Max(_position - item.Start, 0));
        }
    }

    private Sequence Add(Item item)
    {
        int index = _items.Count;
        while (index > 0 && _items[index - 1].Start > item.Start)
            index--;
        _items.Insert(index, item);
        _lastStart = item.Start;
        _length = Math.Max(_length, item.End);
        return this;
    }
}
