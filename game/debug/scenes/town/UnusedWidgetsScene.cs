/// <summary>Widgets and commands that no scene of the game uses.</summary>
public sealed class UnusedWidgetsScene : DeveloperScene
{
    private SceneObject _toggled = null!;
    private Image[] _shown = [];

    public override IEnumerable<View> Views =>
    [
        new("", 1),
        new("picture", 2, () => FakeMouse.Click(Root.FindDepthFirst("Take a picture")!)),
        new("preview", 4, () => FakeMouse.Click(Root.GetInChildren<LoadSceneButton>()!)),
    ];

    private static SceneObject Root => Game.Current.Scenes.Active.Roots.Single(static found => found.Name == "Widgets");

    public override IEnumerator<Wait> Steps() => TestWidgets().Concat(TestButtons()).Concat(TestPlanetMap()).Concat(TestTownPanels()).GetEnumerator();

    private IEnumerable<Wait> TestWidgets()
    {
        SceneObject root = Root;
        Check(!_shown[1].Object.IsActive, "The second part of the panel waits for the first.");
        FakeMouse.Click(root.GetInChildren<ShowHideButton>()!);
        FakeMouse.Click(root.GetInChildren<ToggleFx>()!);
        yield return Wait.Seconds(1);
        Check(!_toggled.IsSwitchedOn, "The button hides what was shown.");
        Check(root.GetInChildren<ToggleFx>()!._content.Transform.LocalScale == new Vector3(1.1f), "The toggle has grown.");
        Check(_shown.All(part => part.Object.IsActive && part.Transform.LocalScale == Vector3.One), "Both parts of the panel are shown at their size.");
        yield return Wait.Seconds(4);
        Check(root.FindDepthFirst("Glows once")!.IsSwitchedOn == false, "A single glow ends.");

        FakeMouse.Click(root.FindDepthFirst("Take a picture")!);
        ScreenShotCameraUI pictures = root.GetInChildren<ScreenShotCameraUI>()!;
        yield return Wait.Seconds(0.7f);
        Check(pictures.Image.Picture is not null && pictures.CheckMarkImage.IsActive, "The picture is shown with its check mark.");
        yield return Wait.Seconds(2.7f);
        Check(!pictures.Window.IsActive, "The picture has closed itself.");

        Image hand = root.GetInChildren<TutorialHand>()!.handImage;
        Picture? before = hand.Picture;
        yield return Wait.Seconds(0.55f);
        Check(hand.Picture != before, "The hand goes up and down.");
        ToggleCanvasGroup fading = root.GetInChildren<ToggleCanvasGroup>()!;
        fading.AnimateOut(() => fading.AnimateIn(null, 0.1f), 0.1f);
        yield return Wait.Seconds(0.12f);
        Check(fading.Object.Get<Group>() is { Alpha: < 1, CatchesPointer: false }, "The element fades out, and cannot be clicked.");
        yield return Wait.Seconds(0.3f);
        Check(fading.Object.Get<Group>() is { Alpha: 1, CatchesPointer: true }, "The element is visible again.");
        ProgressManager.Instance.SetPlayerCoins(1000);
        Check(root.GetInChildren<ShopIndicatorsGroup>(withInactive: true)!.Object.IsSwitchedOn, "A badge shows that one of its badges is visible.");
        Check(Find<UICanvasScaler>().Object.Get<Canvas>()!.Reference == new Vector2(800, 700), "The canvas has the reference size for this window.");
        Check(Find<KeepYPosition>().Transform.Position.Y == 3, "An object keeps its height.");
    }

    private static IEnumerable<Wait> TestButtons()
    {
        SceneObject root = Root;
        COCButtons tabs = root.GetInChildren<COCButtons>()!;
        FakeMouse.Click(tabs.skillsButton);
        yield return Wait.NextFrame;
        Check(tabs.skillsBrowserPanel.IsActive && !tabs.cocPanel.IsActive, "The skills tab opens with its list.");
        FakeMouse.Click(tabs.cocButton);
        yield return Wait.NextFrame;
        Check(tabs.cocPanel.IsActive && !tabs.skillsPanel.IsActive, "The first tab is back.");

        MultiImageButton tinting = root.GetInChildren<MultiImageButton>()!;
        tinting.IsInteractable = false;
        yield return Wait.Seconds(0.1f);
        Check(tinting.Object.AllInChildren<Image>().All(image => image.Color == tinting.DisabledColor), "A disabled button tints both of its pictures.");

        FakeMouse.Click(root.GetInChildren<LoadSceneButton>()!);
        yield return Wait.Until(() => Game.Current.Scenes.Active.Name == "PreviewScene" && !SceneLoader.Instance.IsLoading);
        yield return Wait.Seconds(1);
        List<Button> views = Find<PreviewSceneSwithCameras>()._holder2.AllInChildren<Button>();
        FakeMouse.Click(views[1]);
        yield return Wait.NextFrame;
        Check(views.Count == 3 && Camera.Main!.Object.Parent!.Name == "Zombie", "A button of the second row chooses a camera of its group.");
    }

    private static IEnumerable<Wait> TestPlanetMap()
    {
        yield return Wait.For(Towns.OpenMoon());
        FullMap map = Find<FullMap>();
        MapZone zone = map.Zones[0];
        zone.SelectionMode = MapZone.SelectionModes.On;
        Check(zone.InSelectionMode && zone.DebugColor != map.Zones[1].DebugColor, "Each zone has a colour of its own.");
        KeepOffsetWorldSpace follower = zone.Object.AddChild("Follower").Add(new KeepOffsetWorldSpace { Anchor = map.Zones[1].Transform });
        yield return Wait.Seconds(0.1f);
        Check(Vector3.Distance(follower.Transform.Position, map.Zones[1].Transform.Position + Vector3.One) < 0.01f, "An object keeps its offset from an anchor.");
    }

    private static IEnumerable<Wait> TestTownPanels()
    {
        yield return Wait.For(Towns.Open(wave: 6, gold: 0, crystals: 0));
        MainMenuPanels panels = MainMenuPanels.Instance!;
        MainMenuPanels.HideNonTutorialButtons(panels.toTownButton);
        panels.OpenCannonBuyPanel(0);
        Check(panels.cannonPurchasePanel.IsActive && !panels.toTownButton.IsActive, "The purchase panel is open, and the way to the town is hidden.");

        CrystalShopPanel shop = WindowManager.CreateWindowImmediate(WindowHandlers.Donate);
        yield return Wait.Seconds(0.5f);
        shop.ScrollToGold();
        yield return Wait.Seconds(0.6f);
        shop.ScrollToStart();
        yield return Wait.Seconds(0.6f);
        Check(shop.scrollRect.NormalizedPosition == 0, "The shop is back at its start.");

        DailyRewardElement day = shop.Object.AddChild("Day", DailyRewardElement.Build).Get<DailyRewardElement>()!;
        (day.testDay, day.testState, day.testreward) = (12, DailyRewardElement.StateType.NotReached, new ItemReward { Amount = 5, Type = ItemReward.RewardType.Crystal });
        day.TEST();
        Check((day.dayText.Text, day.rewardAmountText.Text) == ("Day 12", "5"), "The tile shows its test values.");

        PurchaseFadeController busy = ManagersHolderSingleton.Instance!.Object.GetInChildren<PurchaseFadeController>()!;
        busy.DebugShow();
        Check(busy.Canvas.Object.IsActive, "The busy overlay is shown.");
        busy.HideButton();
        Check(!busy.Canvas.Object.IsActive, "The busy overlay is hidden.");

        Task<SettingsPanel> window = WindowManager.CreateWindowAsync(WindowHandlers.Settings);
        yield return Wait.For(window);
        yield return Wait.Seconds(0.6f);
        CheckBindings(window.Result);
    }

    /// <summary>Tests controls that the settings window supports but does not contain.</summary>
    private static void CheckBindings(SettingsPanel window)
    {
        Settings settings = ProgressManager.Instance.StorageContainer.Settings;
        settings.chosenBullet.Value = 0;
        Stack row = window.Row().Fill();
        ToggleGroup group = row.Object.Add(new ToggleGroup());
        Toggle[] toggles = [row.Toggle(false), row.Toggle(false), row.Toggle(false)];
        MultiToggle choice = row.Object.Add(new MultiToggle { _group = group, _toggles = toggles });
        Picker picker = row.PickerRow(Icons.Bullet, "Bullet");
        window.SetUpToggle(choice, settings.chosenBullet);
        window.SetUpToggle(picker, settings.chosenBullet, ["First", "Second", "Third"]);
        toggles[2].IsOn = true;
        Check(settings.chosenBullet.Value == 2 && picker.Label.Text == "Third", "A toggle of a group chooses its value.");
        picker.Step(-1);
        Check(toggles[1].IsOn && !toggles[2].IsOn, "The group follows a change made elsewhere.");

        Slider slider = row.Slider(0, 0, 1);
        window.SetUpSlider(slider, settings.RenderScale, 0, 1);
        slider.Value = 0.5f;
        Check(settings.RenderScale.Value == 0.5f, "A slider without a switch writes its value.");
    }

    private static T Find<T>() where T : Component => Game.Current.Scenes.Active.AllInChildren<T>()[0];

    protected override void Build(Scene scene)
    {
        ManagersStarter.All.Instantiate();
        Showroom.Furnish(scene);
        scene.Add("Widgets", o =>
        {
            o.Add(new Canvas());
            Grid grid = o.Grid(new Vector2(340, 240), 24).Fill(60, 60, 60, 60);

            Button bouncing = grid.Panel(Theme.Plate).Button("Bounces").At(Side.Middle, 0, 0, 240, 80);
            bouncing.Object.Add(new BounceAnimation());
            AddGlow(grid, "Glows", once: false);
            AddGlow(grid, "Glows once", once: true);

            Image plate = grid.Panel(Theme.Plate);
            Button shaking = plate.Button("Shakes").At(Side.Middle, 0, 0, 240, 80);
            plate.Object.Add(new ButtonShakeAnimation { button = shaking.Object });

            plate = grid.Panel(Theme.Plate);
            _toggled = plate.Label("Shown", Theme.Strong, Side.Top).Fill(top: 20).Object;
            plate.Button("Show or hide").At(Side.Bottom, 0, 20, 240, 80).Object.Add(new ShowHideButton { toToggle = [_toggled] });

            plate = grid.Panel(Theme.Plate);
            Toggle toggle = plate.Toggle(false).At(Side.Middle, 0, 0, 120, 60);
            toggle.Object.Add(new ToggleFx { _content = toggle.Object, _overlay = plate.Label("On", Theme.Strong, Side.Top).Fill(top: 20).Object });

            plate = grid.Panel(Theme.Plate);
            OnOffButton onOff = plate.Object.Add(new OnOffButton
            {
                OnButton = plate.Panel(Theme.Track).At(Side.Middle, -50, 0, 0, 0), OffButton = plate.Panel(Theme.Track).At(Side.Middle, 50, 0, 0, 0),
            });
            onOff.SetState(true);

            plate = grid.Panel(Theme.Plate);
            _shown = [plate.Panel(Theme.Card).At(Side.Left, 20, 0, 140, 160), plate.Panel(Theme.Card).At(Side.Right, 20, 0, 140, 160)];
            plate.Object.Add(new PanelShowAnimation { animatedElements = [.. _shown.Select(part => new PanelAnimatedElement([part.Object], 0.3f))], delayBetweenElements = 0.1f });

            plate = grid.Panel(Theme.Plate);
            plate.Button("Load a scene").At(Side.Middle, 0, 0, 240, 80).Object.Add(new LoadSceneButton { _scene = nameof(PreviewScenes.PreviewScene) });
            AddTabs(grid.Panel(Theme.Plate));
            AddHand(grid.Panel(Theme.Plate));
            AddBadges(grid.Panel(Theme.Plate));
            AddTintingButton(grid.Panel(Theme.Plate));
            AddCamera(scene, o, grid.Panel(Theme.Plate));
        });
        scene.Add("Scaled canvas", o =>
        {
            o.Add(new Canvas());
            o.Add(new UICanvasScaler());
        });
        scene.Add("Fixed height", o => o.Add(new KeepYPosition { _y = 3 }));
    }

    private static void AddHand(Image plate)
    {
        plate.Object.Add(new Group());
        plate.Object.Add(new ToggleCanvasGroup());
        plate.Object.Add(new TutorialHand
        {
            tapImage = plate.Picture(Icons.Sun).At(Side.Middle, 0, -50, 60, 60), fxImage = plate.Picture(Icons.Rays).At(Side.Middle, 0, -50, 110, 110),
            handImage = plate.Picture(Icons.Up).At(Side.Middle, 0, 40, 90, 90), handUP = Icons.Up, handDown = Icons.Cross,
        });
    }

    /// <summary>Adds a button whose badge is visible while that of another button is.</summary>
    private static void AddBadges(Image plate)
    {
        Button inner = plate.Button("Guns").At(Side.Bottom, 0, 20, 240, 80), outer = plate.Button("Shop").At(Side.Top, 0, 20, 240, 80);
        ShopBadges.AddToControl(inner, "spare", new MainGunsIndicator());
        Image badge = outer.Picture(Icons.Up, Theme.Growth).At(Side.TopRight, -10, -12, 44, 44);
        badge.Object.Add(new ShopIndicatorsGroup { _items = [inner.Object.GetInChildren<ShopProductIndicator>()!] });
    }

    private static void AddTintingButton(Image plate)
    {
        SceneObject button = plate.Group("Tints").Fill(20, 20, 20, 20);
        button.Add(new MultiImageTargetGraphics
        {
            GetTargetGraphics = [button.Picture(Icons.Sun).At(Side.Left, 40, 0, 90, 90), button.Picture(Icons.Rays).At(Side.Right, 40, 0, 90, 90)],
        });
        button.Add(new MultiImageButton { Style = ButtonStyle.None });
    }

    private static void AddTabs(Image plate)
    {
        SceneObject skills = plate.Label("Skills", Theme.Strong, Side.Top).Fill(top: 20).Hidden().Object;
        plate.Object.Add(new COCButtons
        {
            cocButton = plate.Button("Building").At(Side.BottomLeft, 16, 20, 148, 80),
            skillsButton = plate.Button("Skills", buttonStyle: ButtonStyle.Secondary).At(Side.BottomRight, 16, 20, 148, 80),
            cocPanel = plate.Label("Building", Theme.Strong, Side.Top).Fill(top: 20).Object,
            skillsPanel = skills,
            skillsBrowserPanel = skills.Label("List", Theme.Body, Side.Top).Fill(top: 40).Object,
            skillsEquipPanel = skills.Group(),
            skillsBuyPanel = skills.Group(),
        });
    }

    private static void AddCamera(Scene scene, SceneObject root, Image plate)
    {
        SceneObject model = scene.Add("Zombie", o =>
        {
            o.Transform.Rotation = Rotations.FromAngles(0, 180, 0);
            Creatures.Walker.AddTo(o);
        });
        scene.Add("Picture camera", o =>
        {
            o.Add(new Camera { HalfHeight = 6 });
            o.Add(new ScreenShotCamera());
        });
        SceneObject window = root.Group("Picture").Fill();
        SceneObject holder = window.Group("Frame").At(Side.Middle, 0, 0, ScreenShotCamera.Width + 24, ScreenShotCamera.Height + 24);
        holder.Panel(Theme.Panel).Fill();
        ScreenShotCameraUI pictures = root.Add(new ScreenShotCameraUI
        {
            Window = window,
            Holder = holder,
            Image = holder.Group("Picture").At(Side.Middle, 0, 0, ScreenShotCamera.Width, ScreenShotCamera.Width).Add(new Image()),
            BlinkImage = window.Panel(new BoxStyle(Color.White, Color.White, 0)).Fill().Hidden().Object,
            CheckMarkImage = window.Picture(Icons.Check, Theme.Growth).At(Side.Middle, 0, 0, 160, 160).Object,
            SaveText = window.Label("Saved", Theme.Heading, Side.Middle).At(Side.Middle, 0, -130, 300, 60),
        });
        window.Hidden();
        plate.Button("Take a picture", () => pictures.ShowAnimation(ScreenShotCamera.GetTexture2D(model)!)).Named("Take a picture").At(Side.Middle, 0, 0, 260, 80);
    }

    private static void AddGlow(Grid grid, string name, bool once)
    {
        Image plate = grid.Panel(Theme.Plate);
        plate.Label(name, Theme.Strong, Side.Top).Fill(top: 20);
        Image glow = plate.Panel(Theme.ChosenCard).Named(name).At(Side.Middle, 0, -20, 140, 100);
        glow.Object.Add(new GlowAnimation { glow = glow, once = once });
    }
}
