namespace Tests.App.Tutorials;

public sealed class WaitTests : IDisposable
{
    private readonly HeadlessGame _game = new();
    private readonly CancellationTokenSource _token = new();

    public void Dispose()
    {
        _token.Dispose();
        _game.Dispose();
    }

    [Fact]
    public void A_true_condition_takes_no_frame_and_a_cancelled_tutorial_does_not_evaluate_it()
    {
        Task next = Task.CompletedTask;
        using var tutorial = new SampleTutorial(async tutorial =>
        {
            await tutorial.WaitUntil(() => true);
            tutorial.CancelTutorial();
            next = tutorial.WaitUntil(() => throw new InvalidOperationException("It looks."));
            await next;
        });

        Assert.True(tutorial.Begin().IsCanceled);
        Assert.True(next.IsCanceled);
    }

    [Fact]
    public void Game_time_stops_in_a_pause_and_real_time_continues()
    {
        Task game = Start(tutorial => tutorial.WaitForSeconds(0.5f)), real = Start(tutorial => tutorial.WaitForSecondsRealtime(0.5f));
        _game.Clock.Scale = 0;
        _game.Run(0.48f);
        Assert.False(real.IsCompleted);
        _game.Run(0.04f);
        Assert.True(real.IsCompleted);

        _game.Clock.Scale = 1;
        _game.Run(0.48f);
        Assert.False(game.IsCompleted);
        _game.Run(0.04f);
        Assert.True(game.IsCompleted);
    }

    [Fact]
    public void A_control_is_locked_after_its_first_use()
    {
        var button = new Button { IsInteractable = false };
        var toggle = new Toggle { IsInteractable = false, IsOn = true };
        var root = Template.Of("controls", o =>
        {
            o.Add(button);
            o.AddChild("toggle", o => o.Add(toggle));
        });
        root.Instantiate();
        Task wait = Start(async tutorial =>
        {
            await tutorial.WaitForButtonPressed(button);
            await tutorial.WaitForToggleClicked(toggle);
        });
        _game.RunFrames();
        Assert.True(button.IsInteractable && !toggle.IsInteractable);

        button.Click();
        _game.RunFrames();
        Assert.True(!button.IsInteractable && toggle.IsInteractable);

        toggle.IsOn = false;
        _game.RunFrames();
        Assert.True(wait.IsCompletedSuccessfully && !toggle.IsInteractable);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Waiting_for_a_missing_component_ends_with_the_component_or_the_token(bool isTokenCancelled)
    {
        SceneObject target = Template.Of("target", o => o.Add(new TutorialTarget("Slot"))).Instantiate();
        Button? found = null;
        Task wait = Start(async tutorial => found = await tutorial.WaitUntilTutorialTargetFound<Button>("Slot", _token.Token));
        _game.RunFrames(3);
        Assert.False(wait.IsCompleted);

        Button? expected = isTokenCancelled ? null : target.Add(new Button());
        if (isTokenCancelled)
            _token.Cancel();
        _game.RunFrames();

        Assert.True(wait.IsCompletedSuccessfully);
        Assert.Same(expected, found);
    }

    private static Task Start(Func<SampleTutorial, Task> steps) => new SampleTutorial(steps).Begin();
}
