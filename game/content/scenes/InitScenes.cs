using UIWindowManager.Adapters;

/// <summary>First scenes of the game: the question for consent where it is required, and the title with a progress bar.</summary>
public static class InitScenes
{
    public static SceneTemplate ConsentScene => new("ConsentScene", scene => scene.Add("Consent", GDPR.Build), new GdprSceneInstaller().InstallBindings);

    public static SceneTemplate InitScene => new(SceneNames.Start, Build, new InitSceneInstaller().InstallBindings);

    private static void Build(Scene scene)
    {
        SceneObject managers = scene.Add("Managers", Managers.Build);
        scene.Add("Start", root =>
        {
            root.Add(new Canvas());
            DuskLandscape dusk = root.Dusk();
            SceneObject title = dusk.Title();
            title.Add(new ObjectHider { Target = title });          // a question about the save would cover half of it

            SceneObject progress = dusk.Group("Progress").At(Side.Bottom, 0, 44, 720, 64);
            Meter bar = progress.Meter(Color.Rgb(0xFFA45E)).Wide(Side.Bottom, 0, 22);
            progress.Label("", Theme.Body).Fill(6, 0, 0, 26).Object.Add(new LoadingAnimation());
            Label percent = progress.Label("0%", Theme.Strong, Side.Right).Fill(0, 0, 6, 26);
            root.Add(new InitManager { mainManager = managers, loadingSlider = bar, percentText = percent });
        });
    }
}
