/// <summary>Panel with resume, restart, exit and the settings for battles. Settings take effect immediately.</summary>
public sealed class PausePanel : Component
{
    private const float Silent = 0.00001f, Audible = 50;

    public required PopUpAnimation Window { get; init; }
    public required Button Resume { get; init; }
    public required Button Restart { get; init; }
    public required Button Exit { get; init; }
    public required Toggle musicBtn { get; init; }
    public required Toggle sfxBtn { get; init; }
    public required Toggle dmgBtn { get; init; }
    public required Toggle hpBtn { get; init; }
    public Toggle? shadowsButton { get; init; }
    public required Picker mapBtn { get; init; }
    public required Picker bulletsBtn { get; init; }
    public required Picker joystickBtn { get; init; }

    /// <summary>Names of the grounds, indexed by the map id of the settings.</summary>
    public required IReadOnlyList<string> MapNames { get; init; }
    public required IReadOnlyList<string> BulletNames { get; init; }

    private static SettingsManager Settings => SettingsManager.Instance;

    public static void SetMap() => SettingsManager.SpawnChosenMap();

    public static void SetBullets() => MainGun.Instance?.SwitchProjectile(Settings.GetBulletPrefab(Settings.GetChosenBullet()));

    protected override void OnCreated()
    {
        Resume.Clicked += () => Choose(UIManager.Instance!.ResumeButton);
        Restart.Clicked += () => Choose(UIManager.Instance!.RestartButton);
        Exit.Clicked += () => Choose(UIManager.Instance!.ExitButton);
        musicBtn.Changed += MusicButton;
        sfxBtn.Changed += SFXButton;
        dmgBtn.Changed += DMGButton;
        hpBtn.Changed += HPButton;
        shadowsButton?.Changed += isOn => Settings.SetShadowsSetting(isOn);
        mapBtn.Changed += BackgroundButton;
        bulletsBtn.Changed += BulletsButton;
        joystickBtn.Changed += JoystickButton;
    }

    protected override void OnShown()
    {
        Resume.IsInteractable = Restart.IsInteractable = Exit.IsInteractable = true;
        LoadSettings();
        Window.PopIN();
        GameWindow window = Game.Current.Window;
        window.IsResting = true;
        UntilHidden(() => window.IsResting = false);
    }

    private static void MusicButton(bool isOn)
    {
        Settings.SetMusicSetting(isOn);
        if (isOn && Settings.GetMusicVolume() <= Silent)
            Settings.SetMusicVolume(Audible);
    }

    private static void SFXButton(bool isOn)
    {
        Settings.SetSFXSetting(isOn);
        if (isOn && Settings.GetSFXVolume() <= Silent)
            Settings.SetSFXVolume(Audible);
    }

    private static void DMGButton(bool isOn)
    {
        Settings.SetDamageDealtSetting(isOn);
        EventManager.Instance!.DMGIndicators(isOn);
    }

    private static void HPButton(bool isOn)
    {
        Settings.SetHealthBarsSetting(isOn);
        EventManager.Instance!.HPIndicators(isOn);
    }

    private static void BackgroundButton(int map)
    {
        Settings.SetChosenMap(map);
        SetMap();
    }

    private static void BulletsButton(int bullet)
    {
        Settings.SetChosenBullet(bullet);
        SetBullets();
    }

    private static void JoystickButton(int type)
    {
        Settings.SetJoystickControlls(type);
        AbilityManager.Instance!.SwitchInput(Settings.GetJoystickState());
    }

    private void LoadSettings()
    {
        musicBtn.SetSilently(Settings.MusicState());
        sfxBtn.SetSilently(Settings.SfxState());
        dmgBtn.SetSilently(Settings.DamageDealtState());
        hpBtn.SetSilently(Settings.HealthBarsState());
        shadowsButton?.SetSilently(Settings.GetShadowsState());
        mapBtn.Show(MapNames, Settings.GetChosenMapID());
        bulletsBtn.Show(BulletNames, Settings.GetChosenBullet());
        joystickBtn.Show(["Hold to Shoot", "Virtual Joystick"], Settings.GetJoystickState() ? 1 : 0);
    }

    /// <summary>Runs the action of a button and disables all three, so that only one is used each time the panel is shown.</summary>
    private void Choose(Action action)
    {
        Resume.IsInteractable = Restart.IsInteractable = Exit.IsInteractable = false;
        action();
    }
}
