namespace Orvane.IngameDebug;

/// <summary>A command that switches something on and off.</summary>
public abstract class ToggleDebugCommband : DebugCombandBase
{
    private readonly bool _initializing;

    protected ToggleDebugCommband(string name, bool isOn) : base(name)
    {
        _initializing = true;
        Value = isOn;
        _initializing = false;
    }

    /// <summary>Raised by every write, also when the value stays the same.</summary>
    public event Action<ToggleDebugCommband>? ValueChanged;

    /// <summary>The state that the panel shows. Only <see cref="Execute"/> performs the command's effect.</summary>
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
