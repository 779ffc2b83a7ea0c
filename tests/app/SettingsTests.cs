namespace Tests.App;

public class SettingsTests
{
    private readonly MemoryFolder _folder = new();

    [Fact]
    public void Settings_apply_at_the_next_start_before_the_town_is_visible()
    {
        using (HeadlessGame game = StartedGame.InMenu(_folder))
        {
            game.Keyboard.Tap(Key.Escape);
            game.Run(seconds: 0.5f);
            game.Find("Music").GetInChildren<Slider>()!.Value = 20;
            FakeMouse.Click(game.Find("3D sharpness").GetInChildren<Slider>()!);
            FakeMouse.Click(game.Find("Shadows").GetInChildren<Picker>()!);
            SettingsManager.Instance.RenderResolution = 0.8f;
            SettingsManager.Instance.SetChosenMap(2);           // services.json sets the ground only at the very first start
            game.RunFrames();
            game.Window.RequestClose();
        }

        using HeadlessGame next = StartedGame.Begin(_folder);
        next.RunUntil(() => LoadingScreen.Instance.IsFullFaded);
        PictureSettings picture = next.Visuals.Settings;
        Assert.Equal((false, 0.7f, 0.8f, 2), (picture.HasShadows, picture.RenderScale, picture.Resolution, SettingsManager.Instance.GetChosenMapID()));
        Assert.Equal(20 * MathF.Log(0.2f), next.Voices.Music.Decibels, 0.01f);
    }

    [Theory]
    [InlineData(99)]
    [InlineData(-1)]
    public void A_stored_index_outside_the_list_selects_the_first_or_last_entry(int stored)
    {
        using HeadlessGame game = StartedGame.InMenu();
        SettingsManager settings = SettingsManager.Instance;
        settings.SetChosenBullet(stored);
        settings.SetChosenMap(stored);
        settings.SetChosenMainGunSFX(stored);
        settings.SetChosenMachineGunSFX(stored);

        Index nearest = stored < 0 ? 0 : ^1;
        Assert.Equal(settings.projectileData.projectiles[nearest], settings.GetChosenBulletPrefab());
        Assert.Equal(settings.mapPrefabs[nearest], settings.GetChosenMap());
        Assert.Equal((settings.mainGunSFX[nearest], settings.mainGunSFX[nearest]), (settings.GetChosenMainGunSFX(), settings.GetChosenMachineGunSFX()));
    }

    [Fact]
    public void InitialResolution_is_stored_once_and_replaced_only_if_it_is_unreadable()
    {
        using HeadlessGame game = StartedGame.InMenu();
        game.Window.Resize(800, 600);
        Assert.Equal(new(1920, 1080), SettingsManager.Instance.InitialResolution);

        game.Preferences.SetString("InitialResolution", "{\"Width\":");
        Assert.Equal(new(800, 600), SettingsManager.Instance.InitialResolution);
        Assert.Equal("{\"Width\":800,\"Height\":600}", game.Preferences.GetString("InitialResolution"));
    }
}
