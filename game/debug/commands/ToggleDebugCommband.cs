namespace Orvane.IngameDebug;

/// <summary>Command that switches something on and off.</summary>
public abstract class ToggleDebugCommband : DebugCombandBase
{
    private readonly bool _initializing;

    protected ToggleDebugCommband(string name, bool isOn) : base(name)
    {
        _initializing = true;
        Value = isOn;
        _initializing = false;
    }

    /// <summary>Raised by each assignment, even if the value does not change.</summary>
    public event Action<ToggleDebugCommband>? ValueChanged;

    /// <summary>Displayed state. Only <see cref="Execute"/> runs the command.</summary>
    public bool Value
    {
        get;
        set
        {
            field = value;
            if (!_initializing)
                ValueChanged?.Invoke(this);
        }
    }

    public override void Execute()
    {
        Value = !Value;
        OnValueChanged(Value);
    }

    protected abstract void OnValueChanged(bool isOn);
}
