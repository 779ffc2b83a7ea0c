/// <summary>The menu with each of the graphics settings.</summary>
public sealed class GraphicsScene : DeveloperScene
{
    public override IEnumerable<View> Views =>
    [
        new("full"),
        new("render-scale", Arrange: () => Settings.RenderScale = 0.5f),
        new("resolution", Arrange: () => Settings.RenderResolution = 0.5f),
        new("no-shadows", Arrange: () => Settings.SetShadowsSetting(false)),
    ];

    private static SettingsManager Settings => SettingsManager.Instance;

    public override IEnumerator<Wait> Steps()
    {
        PictureSettings picture = Game.Current.Visuals.Settings;
        FakeShadowDrawer fakeShadows = Game.Current.Scenes.Active.Container.Get<FakeShadowDrawer>();
        yield return Wait.Seconds(1);
        Check(picture.HasShadows && !fakeShadows.IsEnabled, "Real shadows are the default.");

        Settings.RenderScale = 0.5f;
        Settings.SetShadowsSetting(false);
        Check(picture is { RenderScale: 0.5f, Resolution: 1, HasShadows: false } && fakeShadows.IsEnabled, "Render scale and shadows change immediately.");

        foreach (float resolution in new[] { 0.9f, 0.7f, 0.5f })
        {
            Settings.RenderResolution = resolution;
            yield return Wait.Seconds(0.4f);
            Check(picture.Resolution == 1, "The resolution does not change while its slider is dragged.");
        }
        yield return Wait.Seconds(0.2f);
        Check(picture.Resolution == 0.5f, "The last value of the slider is applied.");
    }

    protected override void Build(Scene scene)
    {
        ManagersStarter.All.Instantiate();
        MainScenes.MainScene.Build(scene);
    }
}
