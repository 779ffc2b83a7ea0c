namespace Tests.App;

public class PauseStackTests
{
    [Fact]
    public void Game_is_paused_until_the_last_owner_resumes_and_slow_motion_remains()
    {
        using var game = new HeadlessGame();
        PauseStack.Scaler["aim"] = 0.1f;
        Assert.True(PauseStack.Pause(1));
        Assert.False(PauseStack.Pause(2));
        Assert.Equal((0f, 0.002f), (game.Clock.Scale, game.Clock.StepLength));

        Assert.False(PauseStack.TryUnpause(1));
        Assert.True(PauseStack.TryUnpause(2));
        Assert.Equal((0.1f, 0.002f), (game.Clock.Scale, game.Clock.StepLength));
        long step = game.Clock.Step;
        game.Run(seconds: 1);
        Assert.Equal(50, game.Clock.Step - step);
    }

    [Fact]
    public void DisAllowPausing_refuses_new_pauses_and_ForceRestoreAndUnpause_resets_everything()
    {
        using var game = new HeadlessGame();
        PauseStack.Scaler["aim"] = 0.1f;
        PauseStack.Pause(1);
        PauseStack.DisAllowPausing(9);
        PauseStack.Pause(2);
        Assert.Equal(1, PauseStack.StackState);

        PauseStack.ForceRestoreAndUnpause();
        Assert.Equal((false, true, 1f, 0.02f), (PauseStack.IsGamePaused, PauseStack.IsPausingAllowed, game.Clock.Scale, game.Clock.StepLength));
    }
}
