/// <summary>A value that several owners can override, each with its own key. The highest key wins.</summary>
public sealed class ValuesActivationStack<T>(T defaultValue)
{
    private readonly SortedList<int, T> _stack = [];

    /// <summary>Raised after every change.</summary>
    public event Action<ValuesActivationStack<T>>? Changed;

    /// <summary>Value without overrides.</summary>
    public T DefaultValue
    {
        get;
        set
        {
            field = value;
            Changed?.Invoke(this);
        }
    } = defaultValue;

    public T ActiveValue => _stack.Count > 0 ? _stack.GetValueAtIndex(_stack.Count - 1) : DefaultValue;

    public T this[int key]
    {
        get => _stack[key];
        set
        {
            _stack[key] = value;
            Changed?.Invoke(this);
        }
    }

    /// <summary>Throws if the key is already used.</summary>
    public void Add(int key, T value)
    {
        _stack.Add(key, value);
        Changed?.Invoke(this);
    }

    public bool Remove(int key)
    {
        if (!_stack.Remove(key))
            return false;
        Changed?.Invoke(this);
        return true;
    }
}
