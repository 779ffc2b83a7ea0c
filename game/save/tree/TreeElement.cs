namespace Orvane.Core.Inventory.ObservablePropertiesTree;

public abstract class TreeElement(string key, string debugKey) : ITreeElement
{
    private TreeElement? _parent;
    private bool _isInPath;

    static TreeElement() => Statics.ResetWith(() => UseDebugKeys = false);

    /// <summary>True: uses long readable keys instead of the short ones in saves. Set it before any tree is created.</summary>
    public static bool UseDebugKeys { get; set; }

    public virtual ITreeElement? Parent => _parent;

    public virtual string Key => UseDebugKeys ? debugKey : key;

    /// <summary>Creates a new string for each call. Store it if it is needed often.</summary>
    public virtual string Path
    {
        get
        {
            _isInPath = true;           // prevents an endless loop if the parents form a ring
            string path = _parent is null || _parent._isInPath ? Key : $"{_parent.Path}.{Key}";
            _isInPath = false;
            return path;
        }
    }

    /// <summary>Returns whether a name is the short or the long key of this node.</summary>
    internal bool HasKey(string name) => name == key || name == debugKey;

    public virtual void AddedTo(TreeElement element) => _parent = element;
}
