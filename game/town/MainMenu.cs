// Stand-in until the town exists
using Orvane.Core;

/// <summary>The wave, the purse, the settings, and the way into the battle.</summary>
public sealed class MainMenu : Component
{
    private static readonly TWindowHandler<SettingsPanel> s_settings = new(SettingsPanel.Template.Id);

    public required Label Wave { get; init; }
    public required Label Gold { get; init; }
    public required Label Crystals { get; init; }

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
        Stack purse = root.Row(12).At(Side.TopRight, Theme.Edge, 24, 700, 72);
        purse.Justify = 1;
        MainMenu menu = root.Add(new MainMenu
        {
            Wave = wave,
            Gold = Amount(purse, Icons.Gold, ResourceColors.Gold),
            Crystals = Amount(purse, Icons.Crystal, ResourceColors.Crystal),
        });
        root.Button(Icons.Gear, OpenSettings).Named("Settings").At(Side.TopLeft, Theme.Edge, 24, 72, 72).WithKey(Key.Escape);

        Button battle = root.Button("", menu.StartBattle).Named("Battle").At(Side.BottomRight, 48, 44, 420, 136).WithKey(Key.Enter);
        battle.Picture(Icons.Swords).At(Side.Left, 48, 0, 80, 80);
        battle.Label("Battle", Theme.Title with { Size = 64 }, Side.Middle).Fill(left: 112);
    }

    [Inject] private void Construct(ISceneLoader sceneLoader, ILoadingScreen loadingScreen) => (_sceneLoader, _loadingScreen) = (sceneLoader, loadingScreen);

    protected override void OnFirstFrame()
    {
        ProgressManager.CoinsCountChanged += ShowPurse;
        ProgressManager.CrystalsCountChanged += ShowPurse;
        UntilHidden(() =>
        {
            ProgressManager.CoinsCountChanged -= ShowPurse;
            ProgressManager.CrystalsCountChanged -= ShowPurse;
        });
        ShowPurse();
        Wave.Text = $"Wave {ProgressManager.Instance.GetCurrentWave()}";
    }

    private static Label Amount(Stack purse, Picture icon, Color color)
    {
        Stack plate = purse.Row(10);
        plate.Pad = new Vector2(16, 0);
        plate.Object.Add(new Image { Box = Theme.Plate });
        plate.Picture(icon).Sized(42);
        return plate.Label("", Theme.Number with { Color = color });
    }

    private static void OpenSettings()
    {
        AssetManager.Instance.ButtonClickedSFX().Play();
        WindowManager.CreateWindowAsync(s_settings).Forget();
    }

    private void ShowPurse()
    {
        Gold.Text = FormattingNumbers.FormatCompactExtended(ProgressManager.Instance.GetPlayerCoins()).DisplayValue;
        Crystals.Text = FormattingNumbers.FormatCompactExtended(ProgressManager.Instance.GetPlayerCrystals()).DisplayValue;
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
