namespace Orvane.IngameDebug;

/// <summary>A named action that a developer runs from the debug panel.</summary>
public abstract class DebugCombandBase
{
    protected DebugCombandBase(string name) => Name = name;

    /// <summary>Raised by every write, also when the text stays the same.</summary>
    public event Action<DebugCombandBase>? NameChanged;

    /// <summary>The text on the command's button.</summary>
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
