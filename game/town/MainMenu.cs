// Stand-in until the town exists

/// <summary>The wave, the purse, the settings, and the way into the battle.</summary>
public sealed class MainMenu : Component
{
    private static readonly TWindowHandler<SettingsPanel> s_settings = new(SettingsPanel.Template.Id);

    public required Label Wave { get; init; }

    private ISceneLoader _sceneLoader = null!;
    private ILoadingScreen _loadingScreen = null!;

    public static void Build(SceneObject root)
    {
        root.Add(new Canvas());
        // Darker edges above and below: what is written there stands out on any ground.
        Color shade = Color.Rgb(0x0A0820);
        root.Panel(new BoxStyle(shade.Fade(0.55f), shade.Fade(0), 0)).Wide(Side.Top, 0, 190);
        root.Panel(new BoxStyle(shade.Fade(0), shade.Fade(0.8f), 0)).Wide(Side.Bottom, 0, 320);
        root.Logo(92, Side.Left).At(Side.BottomLeft, 56, 52, 800, 112);

        Label wave = root.Panel(Theme.Plate).At(Side.Top, 0, 24, 260, 72).Label("", Theme.Heading, Side.Middle);
        MainMenu menu = root.Add(new MainMenu { Wave = wave });
        Purses.Counters(root);
        root.Button(Icons.Gear, OpenSettings).Named("Settings").At(Side.TopLeft, Theme.Edge, 24, 72, 72).WithKey(Key.Escape);

        Button battle = root.Button("", menu.StartBattle).Named("Battle").At(Side.BottomRight, 48, 44, 420, 136).WithKey(Key.Enter);
        battle.Picture(Icons.Swords).At(Side.Left, 48, 0, 80, 80);
        battle.Label("Battle", Theme.Title with { Size = 64 }, Side.Middle).Fill(left: 112);
    }

    [Inject] private void Construct(ISceneLoader sceneLoader, ILoadingScreen loadingScreen) => (_sceneLoader, _loadingScreen) = (sceneLoader, loadingScreen);

    protected override void OnFirstFrame() => Wave.Text = $"Wave {ProgressManager.Instance.GetCurrentWave()}";

    private static void OpenSettings()
    {
        AssetManager.Instance.ButtonClickedSFX().Play();
        WindowManager.CreateWindowAsync(s_settings).Forget();
    }

    private void StartBattle() => _loadingScreen.Queque(Leave(AssetManager.Instance.ButtonClickedSFX().Play()));

    /// <summary>A change of scene takes the sounds away: the click is heard to its end first.</summary>
    private IEnumerator<Wait> Leave(Voice click)
    {
        do
            yield return Wait.NextFrame;
        while (click.IsPlaying);
        _sceneLoader.LoadSceneAsync("GameScene").Forget();
    }
}
