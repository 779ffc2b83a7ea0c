using Tests.App;

namespace Tests.Tutorials;

/// <summary>New players who do only what the tutorials show them.</summary>
public sealed class GuidedRoadTests
{
    [Fact]
    public void A_new_player_is_led_from_an_empty_save_to_victory_in_the_first_battle()
    {
        using HeadlessGame game = StartedGame.Begin(withTutorials: true);
        game.RunUntilUncovered("TutorialFirstScene");
        Follower.Add();
        for (int second = 0; game.Scenes.Active.Name != "MainScene"; second++)
        {
            Assert.True(second < 90, "The battle does not end.");
            game.Run(1);
        }
        Assert.Equal(2, ProgressManager.Instance.GetCurrentWave());
    }
}
