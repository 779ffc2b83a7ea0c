namespace UIWindowManager;

/// <summary>Windows with the same tag replace each other in the queue. An empty tag equals no other, not even itself.</summary>
public readonly record struct WindowTag(string Value)
{
    public static implicit operator WindowTag(string value) => new(value);

    public bool Equals(WindowTag other) => !string.IsNullOrEmpty(Value) && Value == other.Value;

    public override int GetHashCode() => string.IsNullOrEmpty(Value) ? 0 : StringComparer.Ordinal.GetHashCode(Value);

    public override string ToString() => Value;
}
