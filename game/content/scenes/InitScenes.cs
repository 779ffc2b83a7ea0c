/// <summary>What the player sees first: the name of the game, and a bar that fills.</summary>
public static class InitScenes
{
    private static readonly BoxStyle s_night = new(Color.Rgb(0x1B2A47), Color.Rgb(0x070C16), 0);

    public static SceneTemplate InitScene => new("InitScene", Build, new InitSceneInstaller().InstallBindings);

    private static void Build(Scene scene)
    {
        SceneObject managers = scene.Add("Managers", Managers.Build);
        scene.Add("Start", root =>
        {
            root.Add(new Canvas());
            Image night = root.Panel(s_night).Fill();
            night.Label("DUSKMERE", Theme.Title with { Size = 120, Spacing = 0.12f }, Side.Middle).At(Side.Middle, 0, 110, 1400, 160);
            night.Label("They keep coming.", Theme.Body with { Size = 32 }, Side.Middle).At(Side.Middle, 0, 20, 900, 48);

            Meter bar = night.Meter(Theme.Accent).At(Side.Bottom, 0, 170, 760, 30);
            Label percent = night.Label("0%", Theme.Strong, Side.Middle).At(Side.Bottom, 0, 112, 200, 40);
            night.Label("", Theme.Caption, Side.Middle).At(Side.Bottom, 0, 72, 300, 36).Object.Add(new LoadingAnimation());
            root.Add(new InitManager { mainManager = managers, loadingSlider = bar, percentText = percent });
        });
    }
}
