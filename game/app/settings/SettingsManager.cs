using System.Text.Json;

/// <summary>Access to the player's settings and to the assets that they select.</summary>
public sealed partial class SettingsManager : Manager
{
    private const string InitialResolutionKey = "InitialResolution";

    public required IReadOnlyList<Template> mapPrefabs { get; init; }

    /// <summary>Sounds for the main gun and for machine guns.</summary>
    public required IReadOnlyList<AudioEvent> mainGunSFX { get; init; }

    public required TestProjectileData projectileData { get; init; }

    private Settings _settings = null!;

    static SettingsManager() => Statics.ResetWith(() =>
    {
        Instance = null!;
        RenderScaleChanged = RenderResolutionChanged = ShadowsChanged = null;
    });

    public static event Action? RenderScaleChanged;
    public static event Action? RenderResolutionChanged;
    public static event Action? ShadowsChanged;

    public static SettingsManager Instance { get; private set; } = null!;

    public static bool IsInitialized => Instance is { IsInited: true };

    /// <summary>Size of the window at the first start on this machine.</summary>
    public Resolution InitialResolution
    {
        get
        {
            Preferences preferences = Game.Current.Preferences;
            if (Read(preferences.GetString(InitialResolutionKey)) is { } known)
                return known;
            var present = new Resolution(Game.Current.Window.FullWidth, Game.Current.Window.FullHeight);
            preferences.SetString(InitialResolutionKey, JsonSerializer.Serialize(present));
            return present;
        }
    }

    public float RenderScale
    {
        get => _settings.RenderScale.Value;
        set => _settings.RenderScale.Value = value;
    }

    public float RenderResolution
    {
        get => _settings.RenderResolution.Value;
        set => _settings.RenderResolution.Value = value;
    }

    [Inject] private void Construct(Settings settings) => _settings = settings;

    public bool HealthBarsState() => _settings.healthBars.Value;

    public void SetHealthBarsSetting(bool state) => _settings.healthBars.Value = state;

    public bool DamageDealtState() => _settings.damageDealt.Value;

    public void SetDamageDealtSetting(bool state) => _settings.damageDealt.Value = state;

    public bool SfxState() => _settings.sfx.Value;

    public void SetSFXSetting(bool state) => _settings.sfx.Value = state;

    public bool MusicState() => _settings.music.Value;

    public void SetMusicSetting(bool state) => _settings.music.Value = state;

    /// <summary>Volume of the music, from 0 to 100.</summary>
    public float GetMusicVolume() => _settings.musicVolume.Value;

    public void SetMusicVolume(float volume) => _settings.musicVolume.Value = volume;

    public float GetSFXVolume() => _settings.sfxVolume.Value;

    public void SetSFXVolume(float volume) => _settings.sfxVolume.Value = volume;

    public bool SortByPowerState() => _settings.sortByPower.Value;

    public void SetGroupSortingByPower(bool state) => _settings.sortByPower.Value = state;

    public bool GodmodeState() => _settings.godMode.Value;

    public void SetGodMode(bool state) => _settings.godMode.Value = state;

    public bool GizmosState() => _settings.Gizmos_Explosions.Value;

    public void SetGizmos(bool state) => _settings.Gizmos_Explosions.Value = state;

    public bool UnlockItemsState() => _settings.unlockItems.Value;

    public void SetUnlockItems(bool state) => _settings.unlockItems.Value = state;

    public bool ManaCostsState() => _settings.manaCosts.Value;

    public void SetManaCosts(bool state) => _settings.manaCosts.Value = state;

    public bool GetJoystickState() => _settings.controlsType.Value == Settings.ControlsType.Stick;

    public void SetJoystickControlls(int type) => _settings.controlsType.Value = (Settings.ControlsType)type;

    /// <summary>Returns true for real shadows, and false for cheap ones.</summary>
    public bool GetShadowsState() => _settings.shadows.Value == Settings.ShadowsType.Quality;

    public void SetShadowsSetting(bool state) =>
        _settings.shadows.Value = state ? Settings.ShadowsType.Quality : Settings.ShadowsType.Performance;

    public int GetMapsCount() => mapPrefabs.Count;

    public int GetChosenMapID() => Choice(_settings.chosenMap, mapPrefabs);

    public Template? GetChosenMap() => Chosen(_settings.chosenMap, mapPrefabs);

    public Template GetMap(int id) => mapPrefabs[id];

    public void SetChosenMap(int id) => _settings.chosenMap.Value = id;

    public int GetMainGunSFXCount() => mainGunSFX.Count;

    public int GetChosenMainGunSFXID() => Choice(_settings.chosenMainGunSFX, mainGunSFX);

    public AudioEvent? GetChosenMainGunSFX() => Chosen(_settings.chosenMainGunSFX, mainGunSFX);

    public AudioEvent GetMainGunSFX(int id) => mainGunSFX[id];

    public void SetChosenMainGunSFX(int id) => _settings.chosenMainGunSFX.Value = id;

    public int GetMachineGunSFXCount() => mainGunSFX.Count;

    public int GetChosenMachineGunSFXID() => Choice(_settings.chosenMachineGunSFX, mainGunSFX);

    public AudioEvent? GetChosenMachineGunSFX() => Chosen(_settings.chosenMachineGunSFX, mainGunSFX);

    public AudioEvent GetMachineGunSFX(int id) => mainGunSFX[id];

    public void SetChosenMachineGunSFX(int id) => _settings.chosenMachineGunSFX.Value = id;

    public int GetBulletsCount() => projectileData.projectiles.Count;

    public int GetChosenBullet() => Choice(_settings.chosenBullet, projectileData.projectiles);

    public Template? GetChosenBulletPrefab() => Chosen(_settings.chosenBullet, projectileData.projectiles);

    public Template GetBulletPrefab(int id) => projectileData.projectiles[id];

    public void SetChosenBullet(int id) => _settings.chosenBullet.Value = id;

    protected override void InitManager()
    {
        if (!Instance.Exists())
            Instance = this;
        Game.Current.Log.Guard("Reading the initial resolution", () => _ = InitialResolution);
        _settings.shadows.ValueChanged += _ => ShadowsChanged?.Invoke();
        _settings.RenderScale.ValueChanged += _ => RenderScaleChanged?.Invoke();
        _settings.RenderResolution.ValueChanged += _ => RenderResolutionChanged?.Invoke();
        Object.SurvivesSceneChanges = true;
    }

    /// <summary>Returns the index of the selected item. Limits it, because a save may come from a version with more items.</summary>
    private static int Choice<T>(IObservableProperty<int> setting, IReadOnlyList<T> all) => Math.Max(0, Math.Min(setting.Value, all.Count - 1));

    private static T? Chosen<T>(IObservableProperty<int> setting, IReadOnlyList<T> all) where T : class =>
        all.Count == 0 ? null : all[Choice(setting, all)];

    private static Resolution? Read(string text)
    {
        try
        {
            return text.Length > 0 && JsonSerializer.Deserialize<Resolution>(text) is { Width: > 0, Height: > 0 } known ? known : null;
        }
        catch (JsonException)
        {
            return null;
        }
    }
}
