/// <summary>A full head-up display over the staged battlefield, and a window instead of it.</summary>
public sealed class HudScene : FieldScene
{
    public override IEnumerable<View> Views => [.. base.Views, new View("window", Arrange: OpenWindow)];

    protected override void Build(Scene scene)
    {
        base.Build(scene);
        scene.Add("Hud", SampleHud.Build);
    }

    private static void OpenWindow()
    {
        foreach (SceneObject root in Game.Current.Scenes.Active.Roots)
            root.Get<Canvas>()?.IsEnabled = false;
        SampleWindow.Open(Game.Current.Scenes.Active.Add("Windows", o => o.Add(new Canvas())));
    }
}
