/// <summary>User interface of the town scene.</summary>
public static class MainMenuScreen
{
    private static readonly TextStyle s_battle = Theme.Title with { Size = 66, ShadowColor = Color.Rgb(0x0A3C7E, 0.9f), ShadowBlur = 3, ShadowDrop = 4 };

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
        Button dailyRewards = BuildDailyRewards(menu);
        WaveProgressButton.Build(menu.Group("Wave rewards").At(Side.TopLeft, Theme.Edge, 112, 300, 96));
        SceneObject toTown = BuildTownButton(ui, toTown: true);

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
        SceneObject toBase = BuildTownButton(town, toTown: false);
        Button back = BuildBackButton(town, () => Buildings.BuildingsPanelBackButton()).WithTutorialTarget("BackButton", "BackButton-pointer-position");
        back.Group("Town view").Add(new TutorialTarget("TownBuildingsPanel"));
        SceneObject buildingList = town.SidePanel("Building list", o =>
        {
            MainGun_WeaponListPanel.Build(o);
            o.Add(new TutorialTarget("Tutorial-BuildingsScroll"));
        });
        SceneObject buildingInfo = town.SidePanel("Building info", ItemInfoLayout.Build);
        IShopPageRoot[] pages = [.. new Action<SceneObject>[] { CocShopUI.Build, BarrackshopUI.Build, LaboratoryShopUI.Build }.Select(build => BuildPage(town, build))];

        SceneObject commandCenter = ui.Group("Command centre").Hidden();
        CommandCenterShopUI.Build(commandCenter);
        Notices.Build(ui.Group("Notices").Fill(right: 800));            // over the scene, not over the open panel
        ui.AddClickSounds();
        BuildBattleButton(menu);
        BuildWorldsButton(menu);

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
            townBackButton = back.Object,
            buildingBrowserPanel = buildingList,
            buildingBuyPanel = buildingInfo,
            buildingPanels = pages,
            commandCenterPanel = commandCenter,
            _resourcesPanel = MoneyCounters.MenuCounters(root.Group("Money")),
            _dailyRewards = dailyRewards,
            _settingsButton = settings.Object.Add(new MenuPanel()),
        });
    }

    private static IShopPageRoot BuildPage(SceneObject parent, Action<SceneObject> build)
    {
        SceneObject page = parent.Group("Shop page").Hidden();
        build(page);
        return page.Get<IShopPageRoot>()!;
    }

    private static Button BuildDailyRewards(SceneObject menu)
    {
        Button button = menu.Button(Icons.Gift, inset: 11).Named("Daily rewards").At(Side.TopLeft, Theme.Edge + 88, 24, 72, 72);
        Image sign = button.Panel(new BoxStyle(Theme.Growth, Color.Rgb(0x2FB65C), 99) { BorderColor = Color.Rgb(0x0D3F20), BorderWidth = 2 }).At(Side.TopRight, -9, -9, 30, 30);
        sign.Label("1", Theme.Caption with { Color = Color.Rgb(0x0B2E18) }, Side.Middle);
        button.Object.Add(new DailyRewardSign { Sign = sign.Object });
        return button;
    }

    private static void OpenSettings() => WindowManager.CreateWindowAsync(WindowHandlers.Settings).Forget();

    /// <summary>Adds the button that starts a battle. It has its own click sound.</summary>
    private static void BuildBattleButton(SceneObject menu)
    {
        Button battle = menu.Button("Battle", style: s_battle).Named("Battle").At(Side.BottomRight, Theme.Edge, 36, 420, 144).WithKey(Key.Enter);
        battle.Lip = 10;
        battle.Object.GetInChildren<Label>()!.Fill(left: 118, right: 24);
        battle.Picture(Icons.Swords).At(Side.Left, 32, 0, 92, 92);
        battle.Object.Add(new BattleButton { clickSFX = ShellSounds.ButtonClicked });
        battle.WithTutorialTarget("Tutorial-Play-Button", "Tutorial-Play-Button-PointingPosition");
    }

    private static void BuildWorldsButton(SceneObject menu)
    {
        Button worlds = menu.Button("Worlds", buttonStyle: ButtonStyle.Secondary).Named("Worlds").At(Side.BottomRight, Theme.Edge, 220, 150, 132).WithKey(Key.S);
        worlds.Lip = 8;
        worlds.Object.GetInChildren<Label>()!.Wide(Side.Bottom, 16, 30);
        worlds.Picture(Icons.Planet).At(Side.Top, 0, 8, 84, 84);
        worlds.Object.Add(new ButtonOnClickSound());
        worlds.Object.Add(new LoadSceneButton { _scene = SceneNames.Worlds });
        worlds.Object.Add(new ConquerModeButton());
        worlds.WithTutorialTarget("World Map", "World Map-ipointer-position");
    }

    private static SceneObject BuildTownButton(SceneObject parent, bool toTown)
    {
        (string name, Side side, Icon sign, Icon arrow) = toTown ? ("Town", Side.Right, Icons.Town, Icons.Right) : ("Base", Side.Left, Icons.Base, Icons.Left);
        Side place = toTown ? side : Side.BottomLeft;           // in a narrow window the town's buildings reach the left edge
        Button button = parent.Button(name, buttonStyle: ButtonStyle.Secondary).Named($"To {name.ToLowerInvariant()}").At(place, Theme.Edge, toTown ? -84 : 36, 150, 132).WithKey(Key.Tab, toTown ? Side.TopLeft : Side.TopRight);
        button.Lip = 8;
        button.Object.GetInChildren<Label>()!.Wide(Side.Bottom, 16, 30);
        button.Picture(sign).At(Side.Top, toTown ? -10 : 10, 12, 76, 76);
        button.Picture(arrow, Theme.Text).At(side, 8, 12, 26, 26);
        button.Object.Add(new TownButton { toTown = toTown });
        if (toTown)
        {
            ShopBadges.AddToControl(button, "town", new TownShopIndicator());
            button.WithTutorialTarget("Tutorial-ToTownButton", "Tutorial-ToTownButton-PointerPosition");
        }
        else
        {
            button.WithKey(Key.Escape, Side.TopLeft, isDisplayOnly: true);
            button.WithTutorialTarget("ToBaseButton", "ToBaseButton-pointer-position");
        }
        return button.Object;
    }

    private static Button BuildBackButton(SceneObject parent, Action action) =>
        parent.Button(Icons.Back, action).Named("Back").At(Side.TopLeft, Theme.Edge, 24, 72, 72);
}
