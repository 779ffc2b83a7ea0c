/// <summary>Content of one tab of a shop page. It is open while its object is active.</summary>
public abstract class ShopUITabRootBase : Component
{
    /// <summary>Asks the page to switch to this tab.</summary>
    public event Action<ShopUITabRootBase>? WantsFocus;

    /// <summary>Raised when the player has closed the whole page from within this tab.</summary>
    public event Action? CompletelyClosed;

    /// <summary>Back closes the page. Otherwise it leads to the tab's first view.</summary>
    public abstract bool RootPanelOpened { get; }

    /// <summary>May be called on an open tab.</summary>
    public virtual void Open() => Object.SetActive(true);

    public virtual void Close() => Object.SetActive(false);

    /// <summary>Goes one view back.</summary>
    public abstract void Back();

    protected void RequestFocus() => Game.Current.Log.Raise(nameof(WantsFocus), WantsFocus, this);

    protected void FireCompletelyClose() => Game.Current.Log.Raise(nameof(CompletelyClosed), CompletelyClosed);
}
