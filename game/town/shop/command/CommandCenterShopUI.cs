/// <summary>Shop of the main building, with tabs for the building, its guns and its extensions.</summary>
public sealed class CommandCenterShopUI : Component
{
    public enum Tabs { Building, Guns, Extensions }

    public required Button _back { get; init; }

    /// <summary>Contents of the tabs, indexed by <see cref="Tabs"/>.</summary>
    public required IReadOnlyList<ShopUITabRootBase> _panels { get; init; }

    /// <summary>Toggles of the tabs, indexed by <see cref="Tabs"/>.</summary>
    public required IReadOnlyList<Toggle> _toggles { get; init; }

    private ShopUITabRootBase? _currentPanel;

    public static void Build(SceneObject o)
    {
        var frame = new ShopPageFrame(o);
        frame.AddTab("Building", BuildBuildingTab);
        Toggle guns = frame.AddTab("Main Weapon", tab => new MainGunUpgradePanel { AllGuns = tab.ItemList(), ItemInfo = tab.ItemInfo() });
        ShopBadges.AddToControl(guns, "main guns", new MainGunsIndicator());
        frame.AddTab("Extensions", tab => new BaseExtensionsShopUI { AllGuns = tab.ItemList(), ItemInfo = tab.ItemInfo() });
        o.Add(new CommandCenterShopUI { _back = frame.Back, _toggles = frame.Toggles, _panels = frame.Panels });
    }

    public void Open(Tabs tab)
    {
        Object.SetActive(true);
        _toggles[(int)tab].IsOn = true;
        for (int i = 0; i < _toggles.Count; i++)
            SetPanelActivation(_toggles[i].IsOn, i);
    }

    protected override void OnCreated()
    {
        _back.Clicked += Back;
        for (int i = 0; i < _toggles.Count; i++)
        {
            int index = i;
            Toggle toggle = _toggles[i];
            toggle.Changed += isOn => SetPanelActivation(isOn, index);
            _panels[i].WantsFocus += _ => toggle.IsOn = true;
        }
        _toggles[0].IsOn = true;
    }

    private static MainBuildingUpgradePanel BuildBuildingTab(SceneObject tab)
    {
        MainBuildingUpgradePanel panel = null!;
        tab.Part("Main building", o =>
        {
            (Label title, Stack content) = ItemInfoLayout.BuildFrame(o, () => MainMenu.Instance!.CommandCenterPanelXButton());
            Label level = content.Label("", Theme.Strong with { Color = Theme.TextSoft }).Sized(height: 32);
            Label description = content.Label("", Theme.Body, Side.TopLeft);
            description.Wraps = true;
            Stack stats = content.Column(10);
            (Button levelUp, Label price) = content.PriceButton();
            levelUp.Sized(height: ItemInfoLayout.ButtonHeight);
            panel = new MainBuildingUpgradePanel
            {
                titleText = title, levelText = level, descriptionText = description, levelUpButton = levelUp, levelPriceText = price,
                healthDisplay = stats.StatRow(Icons.Armor, "Health"), manaDisplay = stats.StatRow(Icons.Mana, "Mana", Color.White),
                levelUpSFX = ShopSounds.MainBuildingUpgraded,
            };
        });
        return panel;
    }

    private void Back()
    {
        if (_currentPanel is { RootPanelOpened: false } tab)
            tab.Back();
        else
            MainMenu.Instance!.CommandCenterPanelXButton();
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
        if (_currentPanel is MainGunUpgradePanel)
            AnalyticsEvents.Shop.click_base_guns_tab_1st();
    }
}
