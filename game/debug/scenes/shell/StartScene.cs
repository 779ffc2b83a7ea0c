/// <summary>The start of the game: progress bar, loading screen, menu and settings.</summary>
public sealed class StartScene : DeveloperScene
{
    public override IEnumerable<View> Views =>
    [
        new("bar", 1.3f),
        new("loading", 1, () => LoadingScreen.Instance.Observ(new TaskCompletionSource().Task)),
        new("menu", 4),
        new("settings", 5, () => Game.Current.Tweens.Call(ManagersHolderSingleton.Instance!, 4, () => Game.Current.Keyboard.Tap(Key.Escape)).OnRealTime()),
    ];

    public override IEnumerator<Wait> Steps()
    {
        double start = Game.Current.Clock.RealNow;
        Label percent = Game.Current.Scenes.Active.Roots.Select(root => root.Get<InitManager>()).OfType<InitManager>().Single().percentText;
        int shown = 0;
        while (!LoadingScreen.Instance.IsFullHided)
        {
            int now = int.Parse(percent.Text.TrimEnd('%'), null);
            Check(now >= shown, $"The progress bar never decreases, but went from {shown} to {now}.");
            shown = now;
            Check(Game.Current.Clock.RealNow - start < 3, "The menu is visible within three seconds.");
            yield return Wait.NextFrame;
        }
        Check(shown == 100, "The bar ends full.");
        Check(Game.Current.Scenes.Active.Name == SceneNames.Menu, "The start leads to the menu.");
    }

    protected override void Build(Scene scene)
    {
        scene.Container.Get<PlayerCache>().TutorialCache.CompleteAll();
        InitScenes.InitScene.Build(scene);
    }
}
