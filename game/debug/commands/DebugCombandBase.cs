namespace Orvane.IngameDebug;

/// <summary>Named action that a developer runs from the debug panel.</summary>
public abstract class DebugCombandBase
{
    protected DebugCombandBase(string name) => Name = name;

    /// <summary>Raised by each assignment, even if the text does not change.</summary>
    public event Action<DebugCombandBase>? NameChanged;

    /// <summary>Text of the command's button.</summary>
    public string Name
    {
        get;
        set
        {
            field = value;
            NameChanged?.Invoke(this);
        }
    }

    public abstract void Execute();
}
