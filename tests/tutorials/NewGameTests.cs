using Tests.App;

namespace Tests.Tutorials;

/// <summary>Plays a new game by following only the tutorials.</summary>
public sealed class NewGameTests
{
    [Fact]
    public void The_tutorials_lead_through_both_scripted_battles_and_end_in_wave_3()
    {
        using HeadlessGame game = StartedGame.Begin(withTutorials: true);
        var scenes = new List<string>();
        game.Scenes.ActiveChanged += scene => scenes.Add(scene.Name);
        game.RunUntilUncovered("TutorialFirstScene");
        Follower follower = Follower.Add();
        for (int second = 0; ProgressManager.Instance.GetCurrentWave() < 3 || game.Scenes.Active.Name != "MainScene"; second++)
        {
            Assert.True(second < 240, $"The player is still in {game.Scenes.Active.Name}.");
            game.Run(1);
        }
        follower.IsEnabled = false;
        game.Run(2);
        Assert.Equal(["InitScene", "TutorialFirstScene", "MainScene", "TutorialLevel", "MainScene"], scenes);
        Assert.Equal(0, ProgressManager.Instance.GetEquippedGunInSlot(0));
        Assert.All(TransformExtensions.FindInterfacesOfType<Control>(), control => Assert.True(control.IsInteractable, control.Object.Path));
        Assert.All(TurretSlot.Instances, slot => Assert.True(slot.IsClickable));
    }
}
