/// <summary>Controller of the town scene: builds the base and the town from the save, and handles clicks on their slots.</summary>
/// <remarks>
/// The camera, the turret panels and the building panels have controllers of their own on the same object. Other panels
/// call them through this class.
/// </remarks>
public sealed class MainMenu : SceneSingleton<MainMenu>
{
    public required TownCamera TownCamera { get; init; }
    public required TurretFlows TurretFlows { get; init; }
    public required CommandCenterFlows CommandCenterFlows { get; init; }
    public required BuildingFlows BuildingFlows { get; init; }

    /// <summary>Main building, turret slots and extension slots.</summary>
    public required Template BaseTemplate { get; init; }

    /// <summary>Position of the base relative to the upper right corner of the visible ground.</summary>
    public required Vector3 turretsOffsetFromCorner { get; init; }

    /// <summary>Enemy that turrets shoot at in test shots.</summary>
    public required Template DummyTemplate { get; init; }

    /// <summary>The building slots.</summary>
    public required Template TownTemplate { get; init; }

    private readonly ItemTemplateLoader _operations = new();
    private Inventory _inventory = null!;
    private ILoadingScreen _loadingScreen = null!;
    private ITutorialRunner _tutorialRunner = null!;
    private TutorialCollection _tutorialCollection = null!;
    private RateUsCache _rateUsCache = null!;

    /// <summary>Result of the battle that the player comes from. Null if there was none.</summary>
    private LevelResults? _lastLevelResults;

    /// <summary>Raised when a zoom starts: true for a zoom in, false for a zoom back.</summary>
    public static event Action<bool>? OnCameraZoomed
    {
        add => TownCamera.Zoomed += value;
        remove => TownCamera.Zoomed -= value;
    }

    /// <summary>True while the camera scrolls between base and town. Clicks on slots are then ignored.</summary>
    public static bool SkipClick => Instance is { TownCamera.IsScrolling: true };

    /// <summary>Slots of the base. The index is the slot's id in the save.</summary>
    public IReadOnlyList<MenuTurretSlot> turretSlots { get; private set; } = [];

    /// <summary>Slots of the town. The index is the slot's id in the save.</summary>
    public IReadOnlyList<BuildingSlot> buildingSlots { get; private set; } = [];

    public MainBuilding mainBuilding { get; private set; } = null!;

    /// <summary>Target of test shots.</summary>
    public Enemy dummy { get; private set; } = null!;

    private static ProgressManager Progress => ProgressManager.Instance;

    private static MainMenuPanels Panels => MainMenuPanels.Instance!;

    [Inject]
    private void Construct(
        Inventory inventory,
        ILoadingScreen loadingScreen,
        ITutorialRunner tutorialRunner,
        TutorialCollection tutorialCollection,
        PlayerCache cache,
        LevelResults? lastLevelResults)
    {
        _inventory = inventory;
        _loadingScreen = loadingScreen;
        _tutorialRunner = tutorialRunner;
        _tutorialCollection = tutorialCollection;
        _rateUsCache = cache.RateUsCache;
        _lastLevelResults = lastLevelResults;
    }

    /// <summary>Shows the current wave, or the debug wave if there is one.</summary>
    public void InitWaveInfo() => Panels.waveText.Text = $"Wave {(Progress.debugWave > 0 ? Progress.debugWave : Progress.GetCurrentWave())}";

    /// <summary>Returns the template of an item, or null if it has none. It stays loaded until the scene ends.</summary>
    /// <param name="data">The item.</param>
    /// <param name="upgradeId">For a turret: 0 for the left evolution, 1 for the right one. -1: the item itself.</param>
    public Task<Template?> LoadItem(ShopItem data, int upgradeId = -1) =>
        _operations.LoadItem(upgradeId >= 0 && data is ShopWeapon weapon ? weapon.Upgrades[upgradeId] : data);

    /// <summary>Returns the template of a turret in its current evolution.</summary>
    public Task<Template?> LoadWeapon(int id) => LoadItem(Progress.GetWeaponCurrentUpgrade(id));

    public void ScrollToTown() => TownCamera.ScrollToTown();

    public void ScrollToMain() => TownCamera.ScrollToMain();

    public bool LevelUpMainBuilding() => CommandCenterFlows.LevelUpMainBuilding();

    public static bool PurchaseCoinsForCrystals(int coins, int crystals) => CommandCenterFlows.PurchaseCoinsForCrystals(coins, crystals);

    public void CommandCenterPanelXButton() => CommandCenterFlows.CommandCenterPanelXButton();

    public void OpenBuildingWindow(ShopBuilding data) => BuildingFlows.OpenBuildingWindow(data);

    public void ShowBuildingsList() => BuildingFlows.ShowBuildingsList();

    public void BuildingBrowserXButton() => BuildingFlows.BuildingBrowserXButton();

    protected override void OnBecameInstance() => _loadingScreen.Observ(Initialize());

    protected override void OnRemoved() => _operations.Release();

    private async Task Initialize()
    {
        await Task.Yield();
        TownCamera.Initialize();
        SettingsManager.SpawnChosenMap();
        dummy = DummyTemplate.Instantiate(ScreenManager.Instance!.MidCenter(), Quaternion.Identity).Get<Enemy>()!;
        InitWaveInfo();
        InitCannonBrowser();
        BuildingFlows.InitBuildingBrowser();
        StartRoutine(DrawLists());
        await InitTurretSlots();
        await InitTown();
        TryStartTutorials();
        OpenWindows();
        WatchMainGun();
    }

    private void InitCannonBrowser()
    {
        foreach (ShopWeapon weapon in ProgressManager.Weapons)
            CannonBrowserElement.Template.Instantiate(Panels.cannonBrowserRect).Get<CannonBrowserElement>()!.Init(weapon.Id);
    }

    /// <summary>Draws the lists once behind the loading screen, because creating their pictures would delay the first time the player opens them.</summary>
    private static IEnumerator<Wait> DrawLists()
    {
        Panels.ShowControlPanelUI(true);
        Panels.cannonBrowserPanel.SetActive(true);
        if (Panels.toTownButton.IsSwitchedOn)
        {
            Panels.ShowTownUI(true);
            Panels.buildingBrowserPanel.SetActive(true);
            foreach (IShopPageRoot page in Panels.buildingPanels)
                page.PageObject.SetActive(true);
        }
        yield return Wait.EndOfFrame;
        Panels.ShowControlPanelUI(false);
        Panels.ShowTownUI(false);
    }

    private async Task InitTurretSlots()
    {
        PlayerBase playerBase = await PlayerBase.Create(BaseTemplate, turretsOffsetFromCorner, _operations);
        mainBuilding = playerBase.MainBuilding;
        turretSlots = [.. playerBase.TurretSlots.Cast<MenuTurretSlot>()];
        foreach (MenuTurretSlot slot in turretSlots)
            slot.Pressed += _ => OnTurretSlotPressed(slot);
        mainBuilding.Clicked += OnMainBuildingClicked;
        AssetManager.Instance.MainBuildingShopIndicatorPrefab.Instantiate(mainBuilding.Object).Get<ShopProductIndicator>()!
            .Watch(ProgressManager.MainBuilding, [.. ProgressManager.MainWeapons]);
        foreach (BaseExtensionSlot slot in BaseExtensionSlot.Instances)
            slot.Clicked += OnExtensionSlotClicked;
    }

    /// <summary>Creates the town, one screen to the right of the base and one screen behind it.</summary>
    private async Task InitTown()
    {
        ScreenManager screen = ScreenManager.Instance!;
        var distance = new Vector3(Vector3.Distance(screen.LeftMid(), screen.RightMid()), 0, Vector3.Distance(screen.TopMid(), screen.BotMid()));
        Vector3 townPos = screen.MidCenter() + distance;
        TownCamera.SetTownPosition(townPos);
        buildingSlots = TownTemplate.Instantiate(townPos, Quaternion.Identity).AllInChildren<BuildingSlot>();
        for (int i = 0; i < buildingSlots.Count; i++)
        {
            BuildingSlot slot = buildingSlots[i];
            slot.Clicked += OnBuildingSlotClicked;
            int id = Progress.GetEquippedBuildingID(i);
            if (Progress.GetBuilding(id) is { } building && await LoadItem(building) is { } template)
                slot.SetBuilding(template);
            else
                slot.Clear();
            slot.SetSlotID(i);
            slot.SetBuildingID(id);
        }
    }

    /// <summary>Starts the first town tutorial that is not completed and whose wave has been reached.</summary>
    private void TryStartTutorials()
    {
        if (!_tutorialCollection.BeginGameTutorial.IsCompleted || _tutorialRunner.IsAnyTutorialRunning)
            return;
        int wave = Progress.GetCurrentWave();
        (int FirstWave, ITutorialScenario Tutorial)[] tutorials =
        [
            (1, _tutorialCollection.BuyWeaponTutorial),
            (4, _tutorialCollection.WaveProgressWaindow),
            (5, _tutorialCollection.BuildConvertOperationsCenter),
        ];
        if (Array.Find(tutorials, next => wave >= next.FirstWave && !next.Tutorial.IsCompleted).Tutorial is { } tutorial)
            _tutorialRunner.Run(tutorial);
    }

    /// <summary>Asks the player to rate the game after some victories, until he has agreed.</summary>
    private void OpenWindows()
    {
        if (_lastLevelResults is { Result: LevelResult.Win, Level: var level } && (level == 7 || (level > 10 && level % 10 == 0))
            && Links.RATE_US.Length > 0 && !_rateUsCache.RateUsClicked.Value && !_tutorialRunner.IsAnyTutorialRunning)
            WindowManager.CreateOrEnqueueWindow(WindowHandlers.RateUs);
    }

    /// <summary>Shows every purchase, upgrade and selection of a main gun immediately on the main building.</summary>
    private void WatchMainGun()
    {
        foreach (IObservableProperty property in _inventory.MainBase.MainGun.Slots.Concat(_inventory.MainGuns.Query<IObservableProperty>()))
        {
            property.ValueChanged += UpdateMainGun;
            UntilRemoved(() => property.ValueChanged -= UpdateMainGun);
        }
    }

    private void UpdateMainGun(ObservablePropertyChangedEventArgs _) => UpdateMainGun().Forget(this);

    private async Task UpdateMainGun()
    {
        if (Progress.GetMainGun() is { } gun && await LoadItem(gun) is { } template && mainBuilding.Exists())
            mainBuilding.SetGun(template);
    }

    private void OnTurretSlotPressed(MenuTurretSlot slot)
    {
        if (SkipClick)
            return;
        Gun? gun = slot.GunInSlot();
        if (slot == TurretFlows.selectedSlot)
        {
            gun?.PreviewShot(dummy);
            return;
        }
        TurretFlows.SelectSlot(slot);
        TownCamera.ZoomOnCC();
        if (gun is not null)
            TurretFlows.QuickShowCannonEquipPanel();
        else
            Panels.OpenCannonBrowser();
    }

    private void OnMainBuildingClicked(MainBuilding building)
    {
        if (SkipClick)
            return;
        TownCamera.ZoomOnCC(showsExtensions: true);
        CommandCenterFlows.ShowCommandCenterPanel();
        TurretFlows.DeselectCurrentSlot();
        building.Select();
    }

    /// <summary>Opens the shop, which then selects the slot. If it is already open, it handles the click itself.</summary>
    private void OnExtensionSlotClicked(BaseExtensionSlot _)
    {
        if (SkipClick || Panels.commandCenterPanel.IsActive)
            return;
        TownCamera.ZoomOnCC(showsExtensions: true);
        Panels.OpenMainBuildingPanel(CommandCenterShopUI.Tabs.Extensions);
        TurretFlows.DeselectCurrentSlot();
    }

    private void OnBuildingSlotClicked(BuildingSlot slot)
    {
        if (SkipClick || slot == BuildingFlows.selectedBuildingSlot)
            return;
        TownCamera.ZoomOnObject(slot.Transform);
        BuildingFlows.selectedBuildingSlot = slot;
        if (slot.Occupied)
            Panels.OpenBuildingPanel(slot.BuildingID);
        else
            Panels.OpenBuildingBrowser();
    }
}
