namespace Tests;

public class DeveloperSceneTests
{
    private const int LongestRun = 50 * 600;

    public static TheoryData<string> Names => [.. DeveloperScenes.All.Select(scene => scene.Name)];

    [Theory]
    [MemberData(nameof(Names))]
    public void Steps_of_every_developer_scene_hold(string name)
    {
        DeveloperScene scene = DeveloperScenes.Find(name);
        using var game = new HeadlessGame(BootstrapInstaller.Install);
        game.Scenes.Load(scene.Template);
        game.RunFrames();

        // On a lasting object: the steps may change the scene.
        SceneObject host = game.Scenes.Lasting.Add("Steps", o => o.Add(new StepsHost()));
        Routine steps = host.Get<StepsHost>()!.StartRoutine(scene.Steps());
        for (int frame = 0; !steps.IsDone; frame++)
        {
            Assert.True(frame < LongestRun, "Its steps do not come to an end.");
            game.RunFrames();
        }
        game.RunFrames(50);
    }

    private sealed class StepsHost : Component;
}
