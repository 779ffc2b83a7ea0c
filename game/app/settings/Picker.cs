/// <summary>Control that selects one of a few values with two arrows. After the last value follows the first.</summary>
public sealed class Picker : Component
{
    public required Label Label { get; init; }

    private IReadOnlyList<string> _values = [""];

    /// <summary>Raised with the index when the player selects another value.</summary>
    public event Action<int>? Changed;

    public int Index { get; private set; }

    /// <summary>Shows a value without raising <see cref="Changed"/>.</summary>
    /// <param name="values">Texts of all values.</param>
    /// <param name="index">Index of the value, limited to those that exist.</param>
    public void Show(IReadOnlyList<string> values, int index)
    {
        _values = values;
        Index = Math.Clamp(index, 0, values.Count - 1);
        Label.Text = values[Index];
    }

    public void Step(int by)
    {
        Show(_values, (Index + by + _values.Count) % _values.Count);
        Changed?.Invoke(Index);
    }
}
