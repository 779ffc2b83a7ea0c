namespace Orvane.Core.Inventory.ObservablePropertiesTree;

public abstract class TreeElement(string key, string debugKey) : ITreeElement
{
    private TreeElement? _parent;
    private bool _isInPath;

    static TreeElement() => Statics.ResetWith(() => UseDebugKeys = false);

    /// <summary>Long readable keys in place of the short ones that saves are made of. Set it before any tree is built.</summary>
    public static bool UseDebugKeys { get; set; }

    public virtual ITreeElement? Parent => _parent;

    public virtual string Key => UseDebugKeys ? debugKey : key;

    /// <summary>Made anew each time: keep it where it is needed often.</summary>
    public virtual string Path
    {
        get
        {
            _isInPath = true;           // parents that form a ring are listed once
            string path = _parent is null || _parent._isInPath ? Key : $"{_parent.Path}.{Key}";
            _isInPath = false;
            return path;
        }
    }

    /// <summary>Returns whether a name is the short or the long key of this node.</summary>
    internal bool HasKey(string name) => name == key || name == debugKey;

    public virtual void AddedTo(TreeElement element) => _parent = element;
}
