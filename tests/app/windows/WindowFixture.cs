namespace Tests.App.Windows;

/// <summary>A game with two empty scenes and some test windows, which records their events.</summary>
public sealed class WindowFixture : IDisposable
{
    public WindowFixture()
    {
        foreach (string name in new[] { "town", "battle" })
            Game.Assets.Add(name, () => new SceneTemplate(name, _ => { }));
        foreach (string name in new[] { "A", "B", "C", "D" })
            AddTemplate(name);
        Change("town");

        WindowManager.AnyOpening += window => Journal.Add($"{NameOf(window)} opening");
        WindowManager.AnyOpened += window => Journal.Add($"{NameOf(window)} opened");
        WindowManager.AnyClosing += window => Journal.Add($"{NameOf(window)} closing");
        WindowManager.AnyClosed += window => Journal.Add($"{NameOf(window)} closed");
    }

    public HeadlessGame Game { get; } = new(BootstrapInstaller.Install);

    public static ISceneLoader Loader => SceneLoader.Instance;

    public List<string> Journal { get; } = [];

    public static IWindowHandler<TestWindow> Handler(string name, int priority = 0, params WindowTag[] tags) =>
        new TWindowHandler<TestWindow>(name, new WindowData(name, priority) { Tags = tags });

    public static string NameOf(IWindow window) => window.Handler!.AddresablesPath;

    public void AddTemplate(string name, Action<SceneObject>? more = null) => Game.Assets.Add(name, () => Template.Of(name, o =>
    {
        Image panel = o.Window(name, 800, 600);
        Button button = panel.Button("Press").At(Side.Middle, 0, 0, 200, 80);
        Button close = panel.CloseCross();
        more?.Invoke(o);
        o.Add(new TestWindow { Button = button, CloseButton = close });
    }));

    public TestWindow Open(string name)
    {
        Task<TestWindow> window = WindowManager.CreateWindowAsync(Handler(name));
        Game.Run(0.5f);
        return window.Result;
    }

    public void Close(AWindowBase window)
    {
        window.Close();
        Game.Run(1);            // long enough for the next one to open
    }

    public void Change(string scene)
    {
        Loader.LoadSceneAsync(scene).Forget();
        Game.Run(1);
    }

    public void Click(EngineObject target)
    {
        FakeMouse.Click(target);
        Game.RunFrames();
    }

    public void Dispose() => Game.Dispose();
}
