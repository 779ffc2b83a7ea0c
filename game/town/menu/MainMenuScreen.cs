using Orvane.Core.Tutorial;

/// <summary>The interface of the town scene.</summary>
public static class MainMenuScreen
{
    private const int MoneySortingOrder = 1500;

    private static TurretFlows Turrets => MainMenu.Instance!.TurretFlows;

    private static BuildingFlows Buildings => MainMenu.Instance!.BuildingFlows;

    public static void Build(SceneObject root)
    {
        root.Add(new Canvas());
        SceneObject ui = root.Group("Interface");
        ui.Add(new EscapeKey());

        SceneObject menu = ui.Group("Main menu");
        Label wave = menu.Panel(Theme.Plate).At(Side.Top, 0, 24, 260, 72).Label("", Theme.Heading, Side.Middle);
        Button settings = menu.Button(Icons.Gear, OpenSettings).Named("Settings").At(Side.TopLeft, Theme.Edge, 24, 72, 72).WithKey(Key.Escape, isDisplayOnly: true);
        SceneObject toTown = BuildTownButton(ui, "Town", Side.Right, toTown: true);

        SceneObject turrets = ui.Group("Turret panels").Hidden();
        SceneObject? cards = null;
        SceneObject weaponList = turrets.SidePanel("Weapon list", o =>
        {
            o.TitleBar("Turrets", () => Turrets.CannonBrowserXButton());
            cards = o.CardList();
            o.Add(new TutorialTarget("Tutorial-WeaponScroll"));
        });
        SceneObject purchase = turrets.SidePanel("Purchase", CannonPurchasePanel.Build), equip = turrets.SidePanel("Equip", CannonEquipPanel.Build);
        SceneObject promotion = turrets.SidePanel("Promotion", CannonPromotionPanel.Build), evolve = turrets.SidePanel("Evolve", CannonEvolvePanel.Build);
        SceneObject reset = turrets.SidePanel("Reset", CannonResetPanel.Build);
        BuildBackButton(turrets, () => Turrets.ControlPanelBackButton());

        SceneObject town = ui.Group("Town panels").Hidden();
        SceneObject toBase = BuildTownButton(town, "Base", Side.Left, toTown: false);
        SceneObject back = BuildBackButton(town, () => Buildings.BuildingsPanelBackButton());
        SceneObject buildingList = town.SidePanel("Building list", MainGun_WeaponListPanel.Build);
        SceneObject buildingInfo = town.SidePanel("Building info", ShopItemInfoUI.Build);

        SceneObject commandCenter = ui.Group("Command centre").Hidden();
        Notices.Build(ui.Group("Notices"));
        ui.AddClickSounds();
        BuildBattleButton(menu);

        root.Add(new MainMenuPanels
        {
            _ui = ui,
            mainMenuPanel = menu,
            waveText = wave,
            toTownButton = toTown,
            cannonControlPanel = turrets,
            cannonBrowserPanel = weaponList,
            cannonBrowserRect = cards!,
            cannonPurchasePanel = purchase,
            cannonEquipPanel = equip,
            cannonPromotePanel = promotion,
            cannonEvolvePanel = evolve,
            cannonDemotePanel = reset,
            townPanel = town,
            toBaseButton = toBase,
            townBackButton = back,
            buildingBrowserPanel = buildingList,
            buildingBuyPanel = buildingInfo,
            commandCenterPanel = commandCenter,
            _resourcesPanel = BuildMoney(root.Group("Money")),
            _settingsButton = settings.Object.Add(new MenuPanel()),
        });
    }

    private static void OpenSettings() => WindowManager.CreateWindowAsync(WindowHandlers.Settings).Forget();

    /// <summary>On a canvas of its own, above some of the windows.</summary>
    private static MenuPanel BuildMoney(SceneObject o)
    {
        o.Add(new Canvas { OverridesSorting = true, SortingLayer = "UI", SortingOrder = MoneySortingOrder });
        Purses.Counters(o);
        return o.Add(new MenuPanel());
    }

    /// <summary>It has a click sound of its own.</summary>
    private static void BuildBattleButton(SceneObject menu)
    {
        Button battle = menu.Button("").Named("Battle").At(Side.BottomRight, Theme.Edge, 36, 420, 136).WithKey(Key.Enter);
        battle.Picture(Icons.Swords).At(Side.Left, 48, 0, 80, 80);
        battle.Label("Battle", Theme.Title with { Size = 64 }, Side.Middle).Fill(left: 112);
        battle.Object.Add(new BattleButton { clickSFX = ShellSounds.ButtonClicked });
        AddTutorialTarget(battle, "Tutorial-Play-Button", "Tutorial-Play-Button-PointingPosition");
    }

    private static SceneObject BuildTownButton(SceneObject parent, string name, Side side, bool toTown)
    {
        Button button = parent.Button(name, buttonStyle: ButtonStyle.Secondary).Named($"To {name.ToLowerInvariant()}").At(side, Theme.Edge, 0, 150, 120);
        if (!toTown)
            button.WithKey(Key.Escape, isDisplayOnly: true);
        button.Object.Add(new TownButton { toTown = toTown });
        if (toTown)
            AddTutorialTarget(button, "Tutorial-ToTownButton", "Tutorial-ToTownButton-PointerPosition");
        return button.Object;
    }

    private static SceneObject BuildBackButton(SceneObject parent, Action action) =>
        parent.Button(Icons.Back, action).Named("Back").At(Side.TopLeft, Theme.Edge, 24, 72, 72).Object;

    /// <summary>Makes a button known to the tutorials, and the position that they point at.</summary>
    private static void AddTutorialTarget(Button button, string key, string pointingKey)
    {
        button.Object.Add(new TutorialTarget(key));
        button.Group("Pointing position").At(Side.Middle, 0, 0, 100, 100).Add(new TutorialTarget(pointingKey));
    }
}
