namespace Orvane.IngameDebug;

/// <summary>A command that works on a text, which the developer types before running it.</summary>
public abstract class InputDebugCommand(string name) : DebugCombandBase(name)
{
    private string? _value;

    public event Action<InputDebugCommand>? ValueChanged;

    public string? Value
    {
        get => _value;
        set
        {
            if (value == _value)
                return;
            _value = value;
            ValueChanged?.Invoke(this);
        }
    }

    /// <summary>Shown while the text field is empty.</summary>
    public abstract string Hint { get; }

    public bool ClearValueAfterExecution { get; protected init; } = true;

    public void SetValueWithutNotify(string? value) => _value = value;

    /// <summary>If the command fails, the typed text stays.</summary>
    public override void Execute()
    {
        Execute(_value);
        if (ClearValueAfterExecution)
            Value = null;
    }

    protected abstract void Execute(string? value);
}
