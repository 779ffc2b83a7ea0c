namespace Tests.App.Windows;

public class WindowQueueTests : IDisposable
{
    private readonly WindowFixture _windows = new();

    private static IEnumerable<string> Queued => WindowManager.UtilityDebug.CurrentQueue.Handlers.Select(entry => entry.Handler.AddresablesPath);

    private string? Topmost => WindowManager.Utility.TopmostWindow is { } window ? WindowFixture.NameOf(window) : null;

    public void Dispose() => _windows.Dispose();

    [Fact]
    public void Queued_windows_open_one_by_one_by_priority_and_then_by_time()
    {
        WindowManager.CreateOrEnqueueWindow(WindowFixture.Handler("D"));
        WindowManager.CreateOrEnqueueWindow(WindowFixture.Handler("A", 5));
        WindowManager.CreateOrEnqueueWindow(WindowFixture.Handler("B", 0));
        WindowManager.CreateOrEnqueueWindow(WindowFixture.Handler("C", 5));
        int completed = 0;
        WindowManager.QueueExecutingCompleted += () => completed++;

        _windows.Game.Run(0.6f);
        foreach (string expected in new[] { "D", "B", "A", "C" })
        {
            Assert.Equal(expected, Topmost);
            _windows.Close((AWindowBase)WindowManager.Utility.TopmostWindow!);
        }
        Assert.Equal(1, completed);
    }

    [Fact]
    public void A_queued_window_that_its_validator_rejects_is_dropped()
    {
        TestWindow first = _windows.Open("D");
        WindowManager.CreateOrEnqueueWindow(WindowFixture.Handler("A"), queueValidator: () => false);
        WindowManager.CreateOrEnqueueWindow(WindowFixture.Handler("B"), queueValidator: () => true);
        WindowManager.CreateOrEnqueueWindow(WindowFixture.Handler("C"), queueValidator: () => true);
        _windows.Close(first);
        Assert.Equal("B", Topmost);
        Assert.Equal(["C"], Queued);
        Assert.True(WindowManager.IsQueueExecuting);
    }

    [Fact]
    public void Of_windows_with_one_tag_the_one_with_the_highest_number_stays()
    {
        _windows.Open("D");
        WindowManager.CreateOrEnqueueWindow(WindowFixture.Handler("A", 5, "offer"));
        WindowManager.CreateOrEnqueueWindow(WindowFixture.Handler("B", 5, ""));
        WindowManager.CreateOrEnqueueWindow(WindowFixture.Handler("C", 10, "offer"));
        WindowManager.CreateOrEnqueueWindow(WindowFixture.Handler("D", 1, "news", "offer"));
        Assert.Equal(["B", "C"], Queued);
    }

    [Theory]
    [InlineData(true, "A")]
    [InlineData(false, null)]
    public void A_kept_window_opens_when_its_scene_is_loaded_again_and_allows_it(bool isAllowed, string? expected)
    {
        _windows.Open("D");
        WindowManager.CreateOrEnqueueWindow(WindowFixture.Handler("A"), keepInqueueUntilShown: true);
        WindowManager.CreateOrEnqueueWindow(WindowFixture.Handler("B"));
        _windows.Change("battle");
        Assert.Null(Topmost);

        WindowFixture.Loader.SceneLoaded += _ => _windows.Game.Scenes.Active.Add("Trigger", o => o.Add(new WindowsQueueExecutingTrigger { AutoExecutionAllowed = isAllowed }));
        _windows.Change("town");
        Assert.Equal(expected, Topmost);
        Assert.Equal(isAllowed ? [] : ["A"], Queued);
    }
}
