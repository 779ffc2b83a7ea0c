/// <summary>Shop page of a building, with a tab for each value of an enumeration.</summary>
/// <typeparam name="TEnum">Tabs. The values start at 0, in display order.</typeparam>
public abstract class ShopUIPanelRootBase<TEnum> : Component, IShopPageRoot where TEnum : struct, Enum
{
    public required Button _back { get; init; }

    public required IReadOnlyList<ShopUITabRootBase> _panels { get; init; }

    public required IReadOnlyList<Toggle> _toggles { get; init; }

    private ShopUITabRootBase? _currentPanel;
    private TEnum? _lastTab;                // null after the player has closed the page

    public SceneObject PageObject => Object;

    public abstract Type ShopDataType { get; }

    /// <summary>Tab that opens first, and again after the player has closed the page.</summary>
    protected abstract TEnum DefaultTab { get; }

    /// <param name="tab">Null: the default tab.</param>
    public void Open(TEnum? tab)
    {
        Object.SetActive(true);
        foreach (Toggle toggle in _toggles)
            toggle.IsOn = false;
        _toggles[GetIndex(tab ?? DefaultTab)].IsOn = true;
        for (int i = 0; i < _toggles.Count; i++)
            SetPanelActivation(_toggles[i].IsOn, i);
    }

    protected override void OnCreated()
    {
        _back.Clicked += Back;
        for (int i = 0; i < _toggles.Count; i++)
        {
            int index = i;
            _toggles[i].Changed += isOn => SetPanelActivation(isOn, index);
        }
        for (int i = 0; i < _panels.Count; i++)
        {
            Toggle toggle = _toggles[i];
            _panels[i].WantsFocus += _ => toggle.IsOn = true;
            _panels[i].CompletelyClosed += () => _lastTab = null;
        }
    }

    protected override void OnShown() => Open(_lastTab);

    protected virtual void OnClose()
    {
        _lastTab = null;
        MainMenu.Instance!.BuildingBrowserXButton();
    }

    private static TEnum GetType(int index) => (TEnum)Enum.ToObject(typeof(TEnum), index);

    private static int GetIndex(TEnum type) => Convert.ToInt32(type, null);

    private void Back()
    {
        if (_currentPanel is { RootPanelOpened: false } tab)
            tab.Back();
        else
            OnClose();
    }

    private void SetPanelActivation(bool isOn, int index)
    {
        if (index >= _panels.Count)
            return;
        if (!isOn)
        {
            _panels[index].Close();
            return;
        }
        _lastTab = GetType(index);
        _currentPanel = _panels[index];
        _currentPanel.Open();
    }
}
