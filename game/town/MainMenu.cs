// Stand-in until the town exists
using Orvane.Core;

/// <summary>The wave, the purse, the settings, and the way into the battle.</summary>
public sealed class MainMenu : Component
{
    public required Label Wave { get; init; }
    public required Label Gold { get; init; }
    public required Label Crystals { get; init; }
    public required SceneObject Settings { get; init; }

    private ISceneLoader _sceneLoader = null!;

    public static void Build(SceneObject root)
    {
        root.Add(new Canvas());
        root.Label("DUSKMERE", Theme.Title with { Spacing = 0.1f }).At(Side.TopLeft, 56, 44, 700, 70);
        Label wave = root.Label("", Theme.Heading).At(Side.TopLeft, 58, 116, 700, 50);

        Stack purse = root.Row().At(Side.TopRight, 130, 44, 420, 60);
        Label gold = Amount(purse, Icons.Gold), crystals = Amount(purse, Icons.Crystal);

        Image settings = root.Panel(Theme.Panel).At(Side.TopRight, 40, 124, 620, 480);
        settings.CatchesPointer = true;
        var menu = root.Add(new MainMenu { Wave = wave, Gold = gold, Crystals = crystals, Settings = settings.Object });
        BuildSettings(settings.Column(8).Fill(32, 24, 32, 24));
        settings.Object.SetActive(false);

        root.Button(Icons.Gear, menu.ToggleSettings).At(Side.TopRight, 40, 40, 68, 68).WithKey(Key.Escape);
        root.Button("Battle", menu.StartBattle, style: Theme.Title).At(Side.BottomRight, 56, 56, 420, 130).WithKey(Key.Enter);
    }

    [Inject] private void Construct(ISceneLoader sceneLoader) => _sceneLoader = sceneLoader;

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

    private static Label Amount(Stack purse, Picture icon)
    {
        Image plate = purse.Panel(Theme.Plate).Sized(0, 60, 1);
        plate.Picture(icon).At(Side.Left, 14, 0, 38, 38);
        return plate.Label("", Theme.Number).Fill(62, 0, 12, 0);
    }

    private void ShowPurse()
    {
        Gold.Text = FormattingNumbers.FormatCompactExtended(ProgressManager.Instance.GetPlayerCoins()).DisplayValue;
        Crystals.Text = FormattingNumbers.FormatCompactExtended(ProgressManager.Instance.GetPlayerCrystals()).DisplayValue;
    }

    private void ToggleSettings()
    {
        AssetManager.Instance.ButtonClickedSFX().Play();
        Settings.SetActive(!Settings.IsSwitchedOn);
    }

    private void StartBattle()
    {
        Voice click = AssetManager.Instance.ButtonClickedSFX().Play();
        LoadingScreen.Instance.Queque(Leave(click));
    }

    private IEnumerator<Wait> Leave(Voice click)
    {
        yield return Wait.RealSeconds(click.Seconds);
        _sceneLoader.LoadSceneAsync("GameScene").Forget();
    }

    private static void BuildSettings(Stack rows)
    {
        SettingsManager settings = SettingsManager.Instance;
        rows.Label("Settings", Theme.Heading).Sized(0, 52);
        Switch(rows, "Music", settings.MusicState(), settings.SetMusicSetting);
        Choose(rows, "Music volume", settings.GetMusicVolume(), 0, 100, settings.SetMusicVolume);
        Switch(rows, "Effects", settings.SfxState(), settings.SetSFXSetting);
        Choose(rows, "Effects volume", settings.GetSFXVolume(), 0, 100, settings.SetSFXVolume);
        Switch(rows, "Shadows", settings.GetShadowsState(), settings.SetShadowsSetting);
        Choose(rows, "Sharpness of the scene", settings.RenderScale, 0.5f, 1, value => settings.RenderScale = value);
        Choose(rows, "Sharpness of everything", settings.RenderResolution, 0.5f, 1, value => settings.RenderResolution = value);
    }

    private static void Switch(Stack rows, string name, bool isOn, Action<bool> change)
    {
        SceneObject row = rows.Part(name).Sized(0, 48);
        row.Label(name, Theme.Body).Fill(right: 120);
        row.Toggle(isOn).At(Side.Right, 0, 0, 84, 44).Changed += change;
    }

    private static void Choose(Stack rows, string name, float value, float minimum, float maximum, Action<float> change)
    {
        SceneObject row = rows.Part(name).Sized(0, 48);
        row.Label(name, Theme.Body).Fill(right: 300);
        row.Slider(value, minimum, maximum).At(Side.Right, 0, 0, 280, 44).Changed += change;
    }
}
