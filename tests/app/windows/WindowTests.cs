namespace Tests.App.Windows;

public class WindowTests : IDisposable
{
    private static readonly string[] s_stages = ["A opening", "A opened", "A closing", "A closed"];

    private readonly WindowFixture _windows = new();

    public void Dispose() => _windows.Dispose();

    [Fact]
    public void All_clicks_are_blocked_while_a_window_opens_or_closes()
    {
        int clicks = 0;
        _windows.Game.Scenes.Active.Add("Below", o =>
        {
            o.Add(new Canvas());
            o.Button("Fight", () => clicks++);
        });
        _windows.Game.RunFrames(2);
        TestWindow window = WindowManager.CreateWindowImmediate(WindowFixture.Handler("A"));
        window.Button.Clicked += () => clicks += 100;

        for (int i = 0; i < 100 && !window.IsOpened; i++)
            _windows.Click(window.Button);
        Assert.Equal(0, clicks);
        _windows.Click(window.Button);
        Assert.Equal(100, clicks);

        _windows.Click(window.CloseButton!);
        for (int i = 0; i < 100 && window.Exists(); i++)
            _windows.Click(window.Button);
        Assert.Equal(100, clicks);
        _windows.Click(_windows.Game.Scenes.Active.Roots[0]);
        Assert.Equal(101, clicks);
    }

    [Fact]
    public void Only_the_top_window_is_visible_and_escape_closes_them_in_turn()
    {
        TestWindow lower = _windows.Open("A"), upper = _windows.Open("B");
        Assert.Equal((false, true), (lower.Canvas.IsEnabled, upper.Canvas.IsEnabled));
        Assert.Equal(100, lower.SortingOrder.LowerSortingOrder);
        Assert.Equal(lower.SortingOrder.UpperSortingOrder + 100, upper.SortingOrder.LowerSortingOrder);

        bool wasBack = false;
        WindowManager.Utility.ActiveWindowsCountChanged += count => wasBack = count == 1 && lower.Canvas.IsEnabled;
        Escape();
        Assert.True(wasBack && lower.Exists() && !upper.Exists());
        Escape();
        Assert.False(lower.Exists());

        void Escape()
        {
            _windows.Game.Keyboard.Tap(Key.Escape);
            _windows.Game.Run(0.6f);
        }
    }

    [Theory]
    [InlineData(0, false)]              // created in this frame
    [InlineData(3, false)]              // opening
    [InlineData(50, false)]
    [InlineData(50, true)]              // closing
    public void A_window_destroyed_with_its_scene_raises_each_of_its_events_once(int frames, bool isClosing)
    {
        TestWindow window = WindowManager.CreateWindowImmediate(WindowFixture.Handler("A"));
        _windows.Game.RunFrames(frames);
        if (isClosing)
            window.Close();
        _windows.Change("battle");

        Assert.Equal(s_stages, _windows.Journal);
        Assert.Equal((0, true, false), (WindowManager.Utility.ActiveWindowsCount, PauseStack.IsPausingAllowed, PauseStack.IsGamePaused));
    }

    [Fact]
    public void A_window_closes_although_a_handler_fails()
    {
        TestWindow lower = _windows.Open("A"), upper = _windows.Open("B");
        upper.Closed += _ => throw new InvalidOperationException("on purpose");
        WindowManager.AnyClosed += _ => throw new InvalidOperationException("on purpose");
        upper.Close();
        Assert.Throws<LoggedErrorException>(() => _windows.Game.Run(0.6f));
        Assert.True(!upper.Exists() && lower.Canvas.IsEnabled);
    }

    [Fact]
    public void Closing_can_be_refused()
    {
        TestWindow window = _windows.Open("A");
        window.CloseRequested += args => args.DisallowAction();
        _windows.Close(window);
        window.Back();
        _windows.Game.Run(0.6f);
        Assert.True(window.IsOpened);
    }

    [Fact]
    public void The_game_cannot_be_paused_while_a_normal_window_is_open()
    {
        TestWindow window = _windows.Open("A");
        Assert.False(PauseStack.Pause(1));
        _windows.Close(window);
        Assert.True(PauseStack.Pause(1));
    }

    [Fact]
    public void A_waiting_window_stays_collapsed_until_it_is_opened()
    {
        TestWindow window = WindowManager.CreateWindowImmediate(WindowFixture.Handler("A"));
        window.AllowManualActivation = true;
        _windows.Game.Run(1);
        Assert.Equal((WindowState.Pending, 0f), (window.State, window.Object.Children[0].Transform.LocalScale.X));

        window.ManualActivation();
        _windows.Game.Run(1);
        Assert.Equal((WindowState.Opened, 1f), (window.State, window.Object.Children[0].Transform.LocalScale.X));
    }

    [Fact]
    public void A_panel_grows_to_the_scale_that_it_was_given_before_it_is_shown()
    {
        TestWindow window = WindowManager.CreateWindowImmediate(WindowFixture.Handler("A"));
        window.Object.Children[0].Transform.LocalScale = new Vector3(0.5f);
        _windows.Game.Run(1);
        Assert.Equal((WindowState.Opened, 0.5f), (window.State, window.Object.Children[0].Transform.LocalScale.X));
    }

    [Fact]
    public void A_missing_template_throws_and_creates_no_window()
    {
        Task<TestWindow> lost = WindowManager.CreateWindowAsync(WindowFixture.Handler("nowhere"));
        Assert.Equal("nowhere", Assert.IsType<WindowManager.WindowNotFoundException>(lost.Exception!.InnerException).Message);
        Assert.False(WindowManager.Utility.IsAnyWindowOpened || WindowManager.Utility.IsAnyWindowInMotion);
    }
}
