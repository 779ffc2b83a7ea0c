/// <summary>Widgets and commands that no scene of the game uses yet.</summary>
public sealed class SparesScene : DeveloperScene
{
    private SceneObject _toggled = null!;
    private Image[] _shown = [];

    public override IEnumerator<Wait> Steps()
    {
        SceneObject root = Game.Current.Scenes.Active.Roots.Single(found => found.Name == "Spares");
        Check(!_shown[1].Object.IsActive, "The second part of the panel waits for the first.");
        FakeMouse.Click(root.GetInChildren<ShowHideButton>()!);
        FakeMouse.Click(root.GetInChildren<ToggleFx>()!);
        yield return Wait.Seconds(1);
        Check(!_toggled.IsSwitchedOn, "The button hides what was shown.");
        Check(root.GetInChildren<ToggleFx>()!._content.Transform.LocalScale == new Vector3(1.1f), "The toggle has grown.");
        Check(_shown.All(part => part.Object.IsActive && part.Transform.LocalScale == Vector3.One), "Both parts of the panel are shown at their size.");
        yield return Wait.Seconds(4);
        Check(root.FindDepthFirst("Glows once")!.IsSwitchedOn == false, "A single glow ends.");

        yield return Wait.For(Towns.Open(wave: 6, gold: 0, crystals: 0));
        MainMenuPanels panels = MainMenuPanels.Instance!;
        MainMenuPanels.HideNonTutorialButtons(panels.toTownButton);
        panels.OpenCannonBuyPanel(0);
        Check(panels.cannonPurchasePanel.IsActive && !panels.toTownButton.IsActive, "The purchase panel is open, and the way to the town is hidden.");
    }

    protected override void Build(Scene scene)
    {
        ManagersStarter.All.Instantiate();
        Showroom.Furnish(scene);
        scene.Add("Spares", o =>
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
        });
    }

    private static void AddGlow(Grid grid, string name, bool once)
    {
        Image plate = grid.Panel(Theme.Plate);
        plate.Label(name, Theme.Strong, Side.Top).Fill(top: 20);
        Image glow = plate.Panel(Theme.ChosenCard).Named(name).At(Side.Middle, 0, -20, 140, 100);
        glow.Object.Add(new GlowAnimation { glow = glow, once = once });
    }
}
