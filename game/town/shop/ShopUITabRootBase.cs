/// <summary>Content of one tab of a shop page. Open while its object is active.</summary>
public abstract class ShopUITabRootBase : Component
{
    /// <summary>Raised when the tab wants to be opened.</summary>
    public event Action<ShopUITabRootBase>? WantsFocus;

    /// <summary>Raised when the player has closed the whole page in this tab.</summary>
    public event Action? CompletelyClosed;

    /// <summary>True if Back closes the page. False if Back returns to the tab's first view.</summary>
    public abstract bool RootPanelOpened { get; }

    /// <summary>Opens the tab. Can be called on an open tab.</summary>
    public virtual void Open() => Object.SetActive(true);

    public virtual void Close() => Object.SetActive(false);

    /// <summary>Returns to the previous view.</summary>
    public abstract void Back();

    protected void RequestFocus() => Game.Current.Log.Raise(nameof(WantsFocus), WantsFocus, this);

    protected void FireCompletelyClose() => Game.Current.Log.Raise(nameof(CompletelyClosed), CompletelyClosed);
}
