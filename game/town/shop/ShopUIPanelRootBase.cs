/// <summary>Shop page of a building, with a tab for each value of an enumeration.</summary>
/// <typeparam name="TEnum">Tabs. The values start at 0, in display order.</typeparam>
public abstract class ShopUIPanelRootBase<TEnum> : TabbedShopPage, IShopPageRoot where TEnum : struct, Enum
{
    private int? _lastTab;                  // null after the player has closed the page

    public SceneObject PageObject => Object;

    public abstract Type ShopDataType { get; }

    /// <summary>Tab that opens first, and again after the player has closed the page.</summary>
    protected abstract TEnum DefaultTab { get; }

    /// <param name="tab">Null: the default tab.</param>
    public void Open(TEnum? tab) => Open(GetIndex(tab ?? DefaultTab));

    protected override void OnCreated()
    {
        base.OnCreated();
        foreach (ShopUITabRootBase panel in _panels)
            panel.CompletelyClosed += () => _lastTab = null;
    }

    protected override void OnShown() => Open(_lastTab ?? GetIndex(DefaultTab));

    protected override void OnTabOpened(int index) => _lastTab = index;

    protected override void OnClose()
    {
        _lastTab = null;
        MainMenu.Instance!.BuildingBrowserXButton();
    }

    private static int GetIndex(TEnum tab) => Convert.ToInt32(tab, null);
}
