/// <summary>Group of toggles of which exactly one is on.</summary>
public sealed class MultiToggle : Component
{
    public required ToggleGroup _group { get; init; }
    public required Toggle[] _toggles { get; init; }

    public event Action<int>? ValueChanged;

    /// <summary>Index of the toggle that is on, or -1.</summary>
    public int Value
    {
        get => Array.FindIndex(_toggles, toggle => toggle.IsOn);
        set
        {
            if (value == Value)
                return;
            _toggles[value].IsOn = true;
            ValueChanged?.Invoke(Value);
        }
    }

    protected override void OnCreated()
    {
        for (int i = 0; i < _toggles.Length; i++)
        {
            _toggles[i].Group = _group;
            _toggles[i].IsOn = i == 0;
            _toggles[i].Changed += _ => ValueChanged?.Invoke(Value);
        }
    }
}
