using UIWindowManager.IngameDebug;

/// <summary>Stacked and queued windows, with the state of the window manager.</summary>
public sealed class WindowStackScene : DeveloperScene
{
    private Button _open = null!;
    private WindowManagerDebugger _debugger = null!;

    public override IEnumerable<View> Views =>
    [
        new(Seconds: 1.5f, Arrange: () =>
        {
            StackWindow.Open().Opened += _ => StackWindow.Open();
            QueueThree();
            WindowManager.ScheduleWindowCreation(new SceneTypeFromSceneName(SceneNames.Menu), StackWindow.WithPriority(3));
        }),
    ];

    private static IReadOnlyList<IWindow> Windows => WindowManager.Utility.ActiveWindows;

    public override IEnumerator<Wait> Steps()
    {
        FakeMouse.Click(_open);
        yield return Wait.NextFrame;
        var lower = (StackWindow)Windows.Single();
        float darkness = 0;
        for (int frame = 0; frame < 12; frame++)
        {
            Check(lower.Background!.Color.A >= darkness, "The background darkens while the window grows.");
            darkness = lower.Background.Color.A;
            FakeMouse.Click(_open);
            FakeMouse.Click(lower.Another);
            yield return Wait.NextFrame;
            Check(Windows.Count == 1, "During the animation clicks reach neither the window nor anything below it.");
        }
        yield return Wait.Until(() => lower.IsOpened);
        Check(darkness > 0.7f, "In the end the background is dark.");

        FakeMouse.Click(lower.Another);
        yield return Wait.RealSeconds(0.5f);
        Check(Windows.Count == 2 && Windows[1].Canvas.IsEnabled && !lower.Canvas.IsEnabled, "Of two windows only the upper one is drawn.");
        Check(_debugger.ActiveWindows.Children.Count == 3, "The list of active windows has its title and a row for each.");
        Game.Current.Keyboard.Tap(Key.Escape);
        yield return Wait.Until(() => Windows.Count == 1);
        Check(Windows[0] == lower && lower.Canvas.IsEnabled, "Escape closes the upper window, and the lower one is visible in the same frame.");

        QueueThree();
        foreach (string expected in new[] { "0", "First 5", "Second 5" })
        {
            Game.Current.Keyboard.Tap(Key.Escape);
            yield return Wait.RealSeconds(1);
            Check(((StackWindow)Windows.Single()).Title.Text == expected, $"The next one of the queue is \"{expected}\".");
            (SceneObject title, SceneObject row) = (_debugger.ActiveWindows.Children[0], _debugger.ActiveWindows.Children[1]);
            Check(title.Transform.LocalPosition.Y - row.Transform.LocalPosition.Y > 40, "A reused row is below the title, not on it.");
        }
        Game.Current.Keyboard.Tap(Key.Escape);
        yield return Wait.RealSeconds(1);
        Check(Windows.Count == 0 && _debugger.TopmostWindow.Name.Text == "missing", "No window is left.");
    }

    protected override void Build(Scene scene)
    {
        Showroom.Furnish(scene);
        BattleScenery.Wilderness.Instantiate();
        _debugger = WindowManagerDebugger.Panel.Instantiate().Get<WindowManagerDebugger>()!;
        scene.Add("Interface", root =>
        {
            root.Add(new Canvas());
            Stack buttons = root.Row().At(Side.BottomLeft, 48, 48, 1000, 88);
            _open = buttons.Button("Open a window", () => StackWindow.Open()).Sized(grow: 1).WithKey(Key.O);
            buttons.Button("Open one, and queue 5, 0, 5", () =>
            {
                StackWindow.Open();
                QueueThree();
            }).Sized(grow: 1).WithKey(Key.Q);
        });
    }

    private static void QueueThree()
    {
        foreach ((string title, int priority) in new[] { ("First 5", 5), ("0", 0), ("Second 5", 5) })
            WindowManager.CreateOrEnqueueWindow(StackWindow.WithPriority(priority), window => window.Title.Text = title);
    }
}
