namespace Tests.Town.Windows;

public class SettingsPanelTests
{
    private static SettingsManager Manager => SettingsManager.Instance;

    private static Settings Stored => ProgressManager.Instance.StorageContainer.Settings;

    [Theory]
    [InlineData("Shadows", "High", "Low", "Performance")]
    [InlineData("Damage numbers", "Off", "On", "True")]
    [InlineData("Health bars", "On", "Off", "False")]
    [InlineData("Controls", "Hold to Shoot", "Virtual Joystick", "Stick")]
    public void A_choice_is_stored_and_follows_changes_made_elsewhere(string row, string first, string second, string stored)
    {
        using var town = new RunningTown();
        SettingsPanel panel = Open(town);
        (Picker picker, IObservableProperty property) = row switch
        {
            "Shadows" => (panel._shadows, (IObservableProperty)Stored.shadows),
            "Damage numbers" => (panel._showDamageNumbers, Stored.damageDealt),
            "Health bars" => (panel._showHealthBars, Stored.healthBars),
            _ => (panel._controlsType, Stored.controlsType),
        };
        Assert.Equal(first, picker.Label.Text);
        town.Click(picker, wait: 0.1f);
        Assert.Equal((second, stored), (picker.Label.Text, $"{property.Value}"));

        property.Value = property.DefaultValue;
        Assert.Equal(first, picker.Label.Text);
    }

    [Fact]
    public void The_mouse_switches_full_screen_and_quits_the_game()
    {
        using var town = new RunningTown();
        GameWindow window = town.Game.Window;
        SettingsPanel panel = Open(town);
        town.Click(panel._fullScreen, wait: 0.1f);
        Assert.Equal((true, "On"), (window.IsFullScreen, panel._fullScreen.Label.Text));
        window.IsFullScreen = false;            // as by F11
        Assert.Equal("Off", panel._fullScreen.Label.Text);
        town.Click(panel._quit, wait: 0.1f);
        Assert.True(window.IsClosed);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_volume_of_0_switches_only_its_own_channel_off_and_any_other_switches_it_on(bool isMusic)
    {
        using var town = new RunningTown(prepare: () => (isMusic ? Stored.music : Stored.sfx).Value = false);
        SettingsPanel panel = Open(town);
        Slider slider = isMusic ? panel._musicVolume : panel._fxVolume;
        Assert.Equal((0, false, true), (slider.Value, IsOn(isMusic), IsOn(!isMusic)));
        slider.Value = 100;                 // the stored volume
        Assert.True(IsOn(isMusic));
        slider.Value = 0;
        Assert.Equal((false, true, 0), (IsOn(isMusic), IsOn(!isMusic), isMusic ? Manager.GetMusicVolume() : Manager.GetSFXVolume()));
        (isMusic ? Stored.musicVolume : Stored.sfxVolume).Value = 1;
        Assert.Equal((true, 1), (IsOn(isMusic), slider.Value));

        static bool IsOn(bool isMusic) => isMusic ? Manager.MusicState() : Manager.SfxState();
    }

    [Fact]
    public void A_scale_is_stored_when_its_slider_is_released()
    {
        using var town = new RunningTown(prepare: () => Manager.RenderScale = 0.3f);
        SettingsPanel panel = Open(town);
        Assert.Equal((4, "0.4", 0.3f), (panel._renderScale!.Value, panel._renderScaleSliderValueLabel!.Text, Manager.RenderScale));

        FakeMouse.PointAt(panel._renderScale);
        town.Game.Pointers.Press();
        town.Game.RunFrames();
        Assert.Equal(("0.7", 0.3f), (panel._renderScaleSliderValueLabel.Text, Manager.RenderScale));
        town.Game.Pointers.Release();
        town.Game.RunFrames();
        Assert.Equal(0.7f, Manager.RenderScale);
        town.Game.Pointers.Turn(1);
        town.Game.RunFrames();
        Assert.Equal(0.8f, Manager.RenderScale);
    }

    [Fact]
    public void Each_press_changes_the_ground_of_the_town()
    {
        using var town = new RunningTown();
        Picker ground = Open(town)._mapBackground;
        var seen = new List<string>();
        for (int i = 0; i < 4; i++)
        {
            seen.Add($"{ground.Label.Text}: {MapTiler.Instance!.MapTilePrefab.Id}");
            town.Click(ground, wait: 0.1f);
        }
        Assert.Equal(["Journey: ground/journey", "Red rock: ground/red-rock", "Snow: ground/snow", "Violet dust: ground/violet-dust"], seen);
    }

    [Fact]
    public void A_failed_sign_in_is_reported_and_can_be_repeated()
    {
        var cloud = new TestCloud();
        using var town = new RunningTown(prepare: () =>
            Game.Current.Scenes.Persistent.Container.Get<ISceneLoader>().AddBindingsToNextScene<ICloudAuth>(() => cloud));
        SettingsPanel panel = Open(town);
        panel.signBtn.Click();
        town.Game.Run(0.7f);
        Assert.Equal("Something went wrong.", WindowManager.Utility.GetWindowIfOpened(WindowHandlers.MessageBox)!._message.Text);
        Assert.True(panel.signBtn is { IsInteractable: true, Object.IsSwitchedOn: true });

        town.Tap(Key.Enter);
        cloud.SignIn();
        Assert.False(panel.signBtn.Object.IsSwitchedOn);
    }

    [Fact]
    public void Refused_permissions_are_stored_and_shown_again()
    {
        using var town = new RunningTown();
        town.Click(Open(town).adsBtn);
        PrivacyPanel panel = town.Game.Scenes.Active.AllInChildren<PrivacyPanel>()[0];
        Assert.False(panel.submitButton.IsInteractable);        // there is nothing to save yet
        foreach (Toggle toggle in new[] { panel.toggle_Analytics, panel.toggle_Ads, panel.toggle_MediationAds })
            town.Click(toggle, wait: 0.1f);
        Assert.True(panel.submitButton.IsInteractable);
        town.Click(panel.submitButton);
        Assert.False(panel.submitButton.IsInteractable);
        string[] keys = ["visiblToggleAnalytics", "visiblToggleAds", "visiblToggleMediationAds", "gdpr"];
        Assert.Equal([1, 1, 1, 1], keys.Select(key => town.Game.Preferences.GetInt(key)));

        Status_Scene.Inst.SetAcces_GDPR(true);
        panel.Object.SetActive(false);
        panel.Object.SetActive(true);
        Assert.Equal((false, true, false), (panel.toggle_Analytics.IsOn, panel.toggle_Ads.IsOn, panel.toggle_MediationAds.IsOn));
    }

    private static SettingsPanel Open(RunningTown town)
    {
        WindowManager.CreateWindowAsync(WindowHandlers.Settings).Forget();
        town.Game.Run(0.7f);
        return WindowManager.Utility.GetWindowIfOpened(WindowHandlers.Settings)!;
    }

    private sealed class TestCloud : ICloudAuth
    {
        public event Action<ICloudAuth>? IsSignedInChanged;

        public bool IsSignedIn { get; private set; }
        public bool IsInSigningProcess => false;

        public void SignIn()
        {
            IsSignedIn = true;
            IsSignedInChanged?.Invoke(this);
        }

        public Task<bool> RequestAutoLoginResult() => Task.FromResult(false);

        public Task<bool> ManualLogIn() => throw new InvalidOperationException("The service does not answer.");

        public Task LogOut() => Task.CompletedTask;
    }
}
