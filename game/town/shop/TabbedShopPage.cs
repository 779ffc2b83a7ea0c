/// <summary>Shop page with a back button and tabs.</summary>
public abstract class TabbedShopPage : Component
{
    public required ShopPageFrame Frame { get; init; }

    private ShopUITabRootBase? _currentPanel;

    /// <summary>Toggle of each tab, in display order.</summary>
    public IReadOnlyList<Toggle> _toggles => Frame.Toggles;

    /// <summary>Content of each tab, in display order.</summary>
    protected IReadOnlyList<ShopUITabRootBase> _panels => Frame.Panels;

    protected Button _back => Frame.Back;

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
        }
    }

    /// <summary>Shows the page with one of its tabs.</summary>
    protected void Open(int index)
    {
        Object.SetActive(true);
        _toggles[index].IsOn = true;
        for (int i = 0; i < _toggles.Count; i++)
            SetPanelActivation(_toggles[i].IsOn, i);
    }

    /// <summary>Called after a tab was opened. Can be called again for an open tab.</summary>
    protected virtual void OnTabOpened(int index) { }

    /// <summary>Called when the player leaves the page with the back button.</summary>
    protected abstract void OnClose();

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
        _currentPanel = _panels[index];
        _currentPanel.Open();
        OnTabOpened(index);
    }
}
