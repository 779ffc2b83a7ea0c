namespace Tests.App.Tutorials;

public sealed class TutorialRunnerTests
{
    [Theory]
    [InlineData("steps end", true, TaskStatus.RanToCompletion)]
    [InlineData("completed from outside", true, TaskStatus.RanToCompletion)]
    [InlineData("cancelled", false, TaskStatus.Canceled)]
    [InlineData("cancelled by the caller's token", false, TaskStatus.Canceled)]
    [InlineData("cancelled, but the steps end", false, TaskStatus.Canceled)]
    [InlineData("disposed", false, TaskStatus.Canceled)]
    [InlineData("steps fail", false, TaskStatus.Faulted)]
    public void A_tutorial_always_cleans_up_and_is_marked_as_completed_only_after_its_last_step(string how, bool isCompleted, TaskStatus status)
    {
        using var game = new HeadlessGame();
        using var caller = new CancellationTokenSource();
        var next = new TaskCompletionSource();
        bool isLocked = false;
        using var tutorial = new SampleTutorial(async tutorial =>
        {
            isLocked = true;
            tutorial.CleanUp.Append(() => throw new InvalidOperationException("A broken clean-up")).Append(() => isLocked = false);
            if (how is "steps end" or "steps fail" or "cancelled, but the steps end")
                await next.Task;
            else
                await tutorial.WaitUntil(() => false);
        });
        Task run = tutorial.Begin(caller.Token);
        Assert.True(isLocked && tutorial.IsRunning);

        switch (how)
        {
            case "steps end": next.SetResult(); break;
            case "completed from outside": tutorial.CompleteTutorial(); break;
            case "cancelled": tutorial.CancelTutorial(); break;
            case "cancelled by the caller's token": caller.Cancel(); break;
            case "cancelled, but the steps end":
                tutorial.CancelTutorial();
                next.SetResult();
                break;
            case "disposed": tutorial.Dispose(); break;
            case "steps fail": next.SetException(new InvalidOperationException("No such card")); break;
        }
        if (status != TaskStatus.Canceled)
            Assert.True(run.IsCompleted, "It ends inside the call.");
        game.RunFrame(0);

        Assert.Equal((isCompleted, status), (tutorial.IsCompleted, run.Status));
        Assert.False(isLocked || tutorial.IsValid || tutorial.IsRunning);
        Assert.Contains("A broken clean-up", Assert.Single(game.TakeErrors()), StringComparison.Ordinal);
    }

    [Fact]
    public void The_runner_logs_a_failure_once_and_continues()
    {
        using var game = new HeadlessGame();
        var runner = new TutorialRunner(game.Log);
        using var failing = new SampleTutorial(async tutorial =>
        {
            await tutorial.WaitForSeconds(0.1f);
            throw new InvalidOperationException("No such card");
        });
        using var waiting = new SampleTutorial(tutorial => tutorial.WaitUntil(() => false));
        runner.Run(failing);
        runner.Run(waiting);
        Assert.Equal([failing, waiting], runner.RunningTutorials);

        for (int i = 0; i < 6; i++)
            game.RunFrame(HeadlessGame.FrameLength);
        Assert.Equal([waiting], runner.RunningTutorials);
        Assert.Contains("No such card", Assert.Single(game.TakeErrors()), StringComparison.Ordinal);

        waiting.CompleteTutorial();
        Assert.False(runner.IsAnyTutorialRunning);
        Assert.Throws<InvalidOperationException>(waiting.CompleteTutorial);
    }
}
