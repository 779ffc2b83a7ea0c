/// <summary>Shows and hides the panel groups of the town scene, and hides them behind windows.</summary>
public sealed class MainMenuPanels : SceneSingleton<MainMenuPanels>
{
    private const int LastWaveWithoutTown = 4;

    /// <summary>Windows in which the player gets or spends money. The money counters stay visible above them.</summary>
    private static readonly IWindowHandler[] s_windowsWithMoney = [WindowHandlers.Donate, WindowHandlers.DailyRewards, WindowHandlers.FinalReward, WindowHandlers.DoubleReward];

    /// <summary>Parent of everything except the money counters.</summary>
    public required SceneObject _ui { get; init; }

    public required SceneObject mainMenuPanel { get; init; }
    public required SceneObject toTownButton { get; init; }
    public required Label waveText { get; init; }

    /// <summary>Parent of the six turret panels, of which only one is visible at a time.</summary>
    public required SceneObject cannonControlPanel { get; init; }

    public required SceneObject cannonBrowserPanel { get; init; }

    /// <summary>Parent of the weapon list's cards.</summary>
    public required SceneObject cannonBrowserRect { get; init; }

    public required SceneObject cannonPurchasePanel { get; init; }
    public required SceneObject cannonEquipPanel { get; init; }
    public required SceneObject cannonPromotePanel { get; init; }
    public required SceneObject cannonEvolvePanel { get; init; }
    public required SceneObject cannonDemotePanel { get; init; }

    /// <summary>Parent of everything that is visible only in the town.</summary>
    public required SceneObject townPanel { get; init; }

    public required SceneObject toBaseButton { get; init; }
    public required SceneObject townBackButton { get; init; }

    /// <summary>List of buildings that can be placed.</summary>
    public required SceneObject buildingBrowserPanel { get; init; }

    /// <summary>Info panel for buildings without a page of their own.</summary>
    public required SceneObject buildingBuyPanel { get; init; }

    /// <summary>Pages of the buildings that have their own.</summary>
    public required IReadOnlyList<IShopPageRoot> buildingPanels { get; init; }

    public required SceneObject commandCenterPanel { get; init; }

    /// <summary>The money counters.</summary>
    public required MenuPanel _resourcesPanel { get; init; }

    public required MenuPanel _settingsButton { get; init; }

    public required Button _dailyRewards { get; init; }

    private SignalBus _signalBus = null!;
    private int _currentWave;

    [Inject] private void Construct(SignalBus signalBus) => _signalBus = signalBus;

    public void ShowControlPanelUI(bool show)
    {
        cannonControlPanel.SetActive(show);
        Hide(cannonBrowserPanel, cannonPurchasePanel, cannonEquipPanel, cannonEvolvePanel, cannonPromotePanel, cannonDemotePanel);
    }

    /// <remarks>The button to the town appears from wave 5. The wave is read only once per scene.</remarks>
    public void ShowMainMenuUI(bool show)
    {
        mainMenuPanel.SetActive(show);
        toTownButton.SetActive(show && _currentWave > LastWaveWithoutTown);
    }

    public void ShowTownUI(bool show)
    {
        townPanel.SetActive(show);
        toBaseButton.SetActive(true);
        Hide(buildingBrowserPanel, buildingBuyPanel, townBackButton);
        foreach (IShopPageRoot page in buildingPanels)
            page.PageObject.SetActive(false);
    }

    public void ShowCommandCenterUI(bool show)
    {
        commandCenterPanel.SetActive(show);
        if (show)
            AnalyticsEvents.Shop.click_base_1st();
    }

    /// <summary>Opens the shop of the main building.</summary>
    public void OpenMainBuildingPanel(CommandCenterShopUI.Tabs tab = CommandCenterShopUI.Tabs.Building)
    {
        ShowMainMenuUI(false);
        ShowControlPanelUI(false);
        ShowCommandCenterUI(true);
        commandCenterPanel.Get<CommandCenterShopUI>()!.Open(tab);
    }

    /// <summary>Opens the weapon list.</summary>
    public void OpenCannonBrowser()
    {
        ShowMainMenuUI(false);
        ShowControlPanelUI(true);
        ShowCommandCenterUI(false);
        cannonBrowserPanel.SetActive(true);
    }

    /// <summary>Opens the purchase panel without content.</summary>
    /// <param name="id">Not used.</param>
    public void OpenCannonBuyPanel(int id)
    {
        ShowControlPanelUI(true);
        cannonPurchasePanel.SetActive(true);
    }

    /// <summary>Opens the page of a building, or the info panel if its kind has no page.</summary>
    public void OpenBuildingPanel(int id)
    {
        ShowTownUI(true);
        toBaseButton.SetActive(false);
        townBackButton.SetActive(true);
        if (ProgressManager.Instance.GetBuilding(id) is not { } building)
            return;
        if (buildingPanels.FirstOrDefault(panel => panel.ShopDataType == building.GetType()) is { } page)
            page.PageObject.SetActive(true);
        else
            MainMenu.Instance!.OpenBuildingWindow(building);
    }

    /// <summary>Opens the list of buildings.</summary>
    public void OpenBuildingBrowser()
    {
        ShowTownUI(true);
        toBaseButton.SetActive(false);
        townBackButton.SetActive(true);
        MainMenu.Instance!.ShowBuildingsList();
    }

    /// <summary>Opens or closes the window for missing gold or crystals.</summary>
    /// <param name="show">True: opens the window.</param>
    /// <param name="crystal">True: crystals are missing. False: gold.</param>
    public void ShowNotEnoughPanel(bool show, bool crystal)
    {
        if (show)
            OpenNotEnoughPanel(crystal).Forget(this);
        else
            WindowManager.Utility.GetWindowIfOpened(WindowHandlers.NotEnought)?.Close();
    }

    /// <summary>Hides buttons that must not be used during a tutorial.</summary>
    public static void HideNonTutorialButtons(params ReadOnlySpan<SceneObject> objects) => Hide(objects);

    protected override void OnBecameInstance()
    {
        WindowManager.AnyOpened += UpdateUiVisibility;
        WindowManager.AnyClosed += UpdateUiVisibility;
        MainMenu.OnCameraZoomed += OnCameraZoomed;
        _signalBus.Subscribe<Signal_NoMoney>(NoMoneySignal);
        UntilRemoved(() =>
        {
            WindowManager.AnyOpened -= UpdateUiVisibility;
            WindowManager.AnyClosed -= UpdateUiVisibility;
            MainMenu.OnCameraZoomed -= OnCameraZoomed;
            _signalBus.Unsubscribe<Signal_NoMoney>(NoMoneySignal);
        });
        WindowManager.PreloadWindowsAsync(WindowHandlers.Settings, WindowHandlers.Donate, WindowHandlers.DailyRewards).Forget(this);
        _dailyRewards.Clicked += () =>
        {
            AnalyticsEvents.DailyRewards.dr_open_ms();
            WindowManager.CreateWindowAsync(WindowHandlers.DailyRewards).Forget(this);
        };
    }

    protected override void OnFirstFrame()
    {
        _currentWave = ProgressManager.Instance.GetCurrentWave();
        ShowMainMenuUI(true);
    }

    private static void Hide(params ReadOnlySpan<SceneObject> panels)
    {
        foreach (SceneObject panel in panels)
            panel.SetActive(false);
    }

    private static async Task OpenNotEnoughPanel(bool crystal)
    {
        CannonNotEnoughPanel window = await WindowManager.CreateWindowAsync(WindowHandlers.NotEnought);
        window.Init(crystal);
    }

    private void NoMoneySignal(Signal_NoMoney args) => ShowNotEnoughPanel(true, args.RequestedCurrencyAmount.Currency == CurrencyType.Crystal);

    /// <summary>Hides the panels while a window is open. They stay visible behind the window for missing money, because the player continues in the same panel.</summary>
    private void UpdateUiVisibility(IWindow window)
    {
        bool isCovered = WindowManager.Utility.IsAnyModalWindowActive;
        _ui.SetActive(!isCovered || WindowManager.Utility.IsTopmostWindow(WindowHandlers.NotEnought));
        _resourcesPanel.Hider.Set(InstanceId, isCovered && !Array.Exists(s_windowsWithMoney, WindowManager.Utility.IsTopmostWindow));
    }

    private void OnCameraZoomed(bool state) => _settingsButton.Hider.Set(InstanceId, state);
}
