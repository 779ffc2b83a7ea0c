/// <summary>One of a few values between two arrows. After the last comes the first again.</summary>
public sealed class Picker : Component
{
    public required Label Label { get; init; }

    private IReadOnlyList<string> _values = [""];

    /// <summary>The player has chosen another one.</summary>
    public event Action<int>? Changed;

    public int Index { get; private set; }

    /// <summary>Nobody is told.</summary>
    public void Show(IReadOnlyList<string> values, int index)
    {
        (_values, Index) = (values, index);
        Label.Text = values[index];
    }

    public void Step(int by)
    {
        Show(_values, (Index + by + _values.Count) % _values.Count);
        Changed?.Invoke(Index);
    }
}
