namespace Orvane.IngameDebug;

/// <summary>Command with a text argument, which the developer types first.</summary>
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

    /// <summary>Hint that is shown while the text field is empty.</summary>
    public abstract string Hint { get; }

    public bool ClearValueAfterExecution { get; protected init; } = true;

    public void SetValueWithutNotify(string? value) => _value = value;

    /// <summary>If the command fails, the text is kept.</summary>
    public override void Execute()
    {
        Execute(_value);
        if (ClearValueAfterExecution)
            Value = null;
    }

    protected abstract void Execute(string? value);
}
