/// <summary>Settings window. Writes to the save tree, whose changes the responsible services apply.</summary>
public sealed partial class SettingsPanel : DuskmereWindowBase
{
    private const int MinRenderScale = 4, MinResolution = 7, MaxScale = 10;     // tenths

    /// <summary>Starts the backup of the save in the save folder. Hidden while the folder is usable.</summary>
    public required Button signBtn { get; init; }

    public required Button rateBtn { get; init; }
    public required Button adsBtn { get; init; }
    public required Button aboutBtn { get; init; }

    /// <summary>Slider whose unit is a tenth.</summary>
    public Slider? _renderScale { get; init; }

    public Label? _renderScaleSliderValueLabel { get; init; }
    public Slider? _resolution { get; init; }
    public Label? _resolutionSliderValueLabel { get; init; }
    public required Button _graphicsSettings { get; init; }
    public required Picker _shadows { get; init; }
    public required Picker _showDamageNumbers { get; init; }
    public required Picker _showHealthBars { get; init; }
    public required Picker _controlsType { get; init; }
    public required Picker _fullScreen { get; init; }
    public required Button _quit { get; init; }
    public required Slider _musicVolume { get; init; }
    public required Slider _fxVolume { get; init; }
    public required Picker _mapBackground { get; init; }

    /// <summary>Names of the grounds, in the order of the settings.</summary>
    public required IReadOnlyList<string> MapNames { get; init; }

    private Settings _settings = null!;
    private ICloudAuth? _cloudServices;
    private ICloudStorageAutoSaver _cloudStorageAutoSaver = null!;
    private Action? _unsubscriber;

    public static Template Template => Template.Of("Windows/Window-Settings.prefab", o =>
    {
        Image panel = o.Window("Settings", 1360, 780);
        Stack columns = panel.Row(40).Fill(44, 100, 44, 150);
        Stack game = columns.Column(10).Sized(grow: 1), devices = columns.Column(10).Sized(grow: 1);
        game.Caption("Game");
        devices.Caption("Sound");
        (Slider music, Label musicValue) = devices.SliderRow(Icons.Music, "Music", 0, 100);
        (Slider effects, Label effectsValue) = devices.SliderRow(Icons.Sound, "Effects", 0, 100);
        Button graphics = devices.Button("", buttonStyle: ButtonStyle.None).Named("Graphics").Sized(height: 42);
        graphics.Label("Graphics: less sharp is faster", Theme.Body, Side.BottomLeft);
        (Slider renderScale, Label renderScaleValue) = devices.SliderRow(Icons.Tiles, "3D sharpness", MinRenderScale, MaxScale);
        (Slider resolution, Label resolutionValue) = devices.SliderRow(Icons.Screen, "Screen sharpness", MinResolution, MaxScale);
        music.Object.Add(new SliderLabel { _slider = music, _label = musicValue });
        effects.Object.Add(new SliderLabel { _slider = effects, _label = effectsValue });
        renderScale.Object.Add(new QualitySlider { slider = renderScale });
        resolution.Object.Add(new ResolutionSlider { slider = resolution });

        Stack buttons = panel.Row().Wide(Side.Bottom, 40, 76, 44, 44);
        o.Add(new SettingsPanel
        {
            _shadows = game.PickerRow(Icons.Sun, "Shadows"),
            _showDamageNumbers = game.PickerRow(Icons.Hash, "Damage numbers"),
            _showHealthBars = game.PickerRow(Icons.Armor, "Enemy health bars"),
            _controlsType = game.PickerRow(Icons.Stick, "Controls"),
            _mapBackground = game.PickerRow(Icons.Flag, "Ground"),
            MapNames = [.. Grounds.Choices.Select(choice => choice.Name)],
            _fullScreen = devices.PickerRow(Icons.FullScreen, "Full screen"),
            _musicVolume = music,
            _fxVolume = effects,
            _graphicsSettings = graphics,
            _renderScale = renderScale, _renderScaleSliderValueLabel = renderScaleValue,
            _resolution = resolution, _resolutionSliderValueLabel = resolutionValue,
            signBtn = buttons.Button("Save copies").Sized(grow: 1),
            rateBtn = buttons.Button("Rate the game", buttonStyle: ButtonStyle.Secondary).Sized(grow: 1),
            adsBtn = buttons.Button("Privacy", buttonStyle: ButtonStyle.Secondary).Sized(grow: 1),
            aboutBtn = buttons.Button("About", buttonStyle: ButtonStyle.Secondary).Sized(grow: 1),
            _quit = buttons.Button("Quit game", buttonStyle: ButtonStyle.Secondary).Sized(grow: 1),
            CloseButton = panel.CloseCross(),
        });
        o.AddClickSounds();
    });

    [Inject]
    private void Construct(ICloudAuth? cloudServices, ICloudStorageAutoSaver cloudStorageAutoSaver, Settings settings) =>
        (_cloudServices, _cloudStorageAutoSaver, _settings) = (cloudServices, cloudStorageAutoSaver, settings);

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        SettingsManager graphics = SettingsManager.Instance;
        SetUpScale(_renderScale, _renderScaleSliderValueLabel, MinRenderScale, graphics.RenderScale);
        SetUpScale(_resolution, _resolutionSliderValueLabel, MinResolution, graphics.RenderResolution);
        SetUpSignInButton();
        SetUpButtons();

        SetUpToggle(_shadows, _settings.shadows, [Settings.ShadowsType.Quality, Settings.ShadowsType.Performance], ["High", "Low"]);
        SetUpToggle(_showDamageNumbers, _settings.damageDealt);
        SetUpToggle(_showHealthBars, _settings.healthBars);
        SetUpToggle(_controlsType, _settings.controlsType, [Settings.ControlsType.Tap, Settings.ControlsType.Stick], ["Hold to Shoot", "Virtual Joystick"]);
        SetUpFullScreen(Game.Current.Window);
        SetUpSlider(_musicVolume, _settings.musicVolume, 0, 100, _settings.music);
        SetUpSlider(_fxVolume, _settings.sfxVolume, 0, 100, _settings.sfx);
        SetUpCycleButton(_mapBackground, MapNames, _settings.chosenMap);
        // A little later, because painting a new ground can take a second, and the player should see its name before that.
        Follow(_settings.chosenMap, _ => Game.Current.Tweens.Call(this, 0.1f, SettingsManager.SpawnChosenMap).OnRealTime());
        AnalyticsEvents.Settings.settings_tap();
    }

    protected override void OnRemoved()
    {
        base.OnRemoved();
        _unsubscriber?.Invoke();
        _unsubscriber = null;
    }

    /// <summary>Shows a scale. The slider's own component applies it on release.</summary>
    private static void SetUpScale(Slider? slider, Label? label, int minimum, float value)
    {
        if (slider is null)
            return;
        float shown = Math.Clamp(value, minimum / 10f, 1);
        slider.Minimum = minimum;
        slider.Changed += tenths => Show(tenths / 10);
        slider.SetSilently(shown * 10);
        Show(shown);

        void Show(float scale) => label?.Text = scale.ToString("0.0", null);
    }

    private void SetUpFullScreen(GameWindow window)
    {
        _fullScreen.Changed += index => window.IsFullScreen = index == 0;
        Show(window);
        window.FullScreenChanged += Show;           // also by a key
        _unsubscriber += () => window.FullScreenChanged -= Show;

        void Show(GameWindow changed) => _fullScreen.Show(["On", "Off"], changed.IsFullScreen ? 0 : 1);
    }

    private void SetUpButtons()
    {
        _quit.Clicked += Game.Current.Window.RequestClose;
        _graphicsSettings.Clicked += AnalyticsEvents.Settings.graphic_quality;
        rateBtn.Object.SetActive(Links.RATE_US.Length > 0);
        rateBtn.Clicked += () =>
        {
            Links.Open(Links.RATE_US);
            AnalyticsEvents.RateUs.rate_us_settings();
        };
        adsBtn.Clicked += () => WindowManager.CreateWindowAsync(WindowHandlers.PrivacyPrefs).Forget(this);
        aboutBtn.Clicked += () => WindowManager.CreateWindowAsync(WindowHandlers.AboutUs).Forget(this);
    }

    private void SetUpSignInButton()
    {
        signBtn.Object.SetActive(_cloudServices is { IsSignedIn: false });
        if (_cloudServices is not { } cloud)
            return;
        cloud.IsSignedInChanged += Refresh;
        _unsubscriber += () => cloud.IsSignedInChanged -= Refresh;
        signBtn.Clicked += () => SignIn(cloud).Forget(this);

        void Refresh(ICloudAuth auth) => signBtn.Object.SetActive(!auth.IsSignedIn);
    }

    private async Task SignIn(ICloudAuth cloud)
    {
        signBtn.IsInteractable = false;
        try
        {
            if (cloud.IsSignedIn)
            {
                await cloud.LogOut();
            }
            else if (await cloud.ManualLogIn())
            {
                await _cloudStorageAutoSaver.ActivateWithManualResolve();
            }
            else
            {
                await ShowMessage("No connection to the save folder. Please check its drive.");
            }
        }
        catch (Exception exception)
        {
            Game.Current.Log.Warning($"Copying the save: {exception.Message}");
            await ShowMessage("Something went wrong.");
        }
        finally
        {
            signBtn.IsInteractable = true;
        }
    }

    private static async Task ShowMessage(string text) => (await WindowManager.CreateWindowAsync(WindowHandlers.MessageBox)).Initialize(text);
}
