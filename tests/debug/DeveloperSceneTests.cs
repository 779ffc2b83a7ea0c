using System.Diagnostics;

namespace Tests;

public class DeveloperSceneTests
{
    private const int LongestRun = 50 * 600;

    public static TheoryData<string> Names => [.. DeveloperScenes.All.Select(scene => scene.Name)];

    [Theory]
    [MemberData(nameof(Names))]
    public void Every_developer_scene_passes_its_steps(string name)
    {
        DeveloperScene scene = DeveloperScenes.Find(name);
        using var game = new HeadlessGame(BootstrapInstaller.Install);
        game.Scenes.Load(scene.Template);
        game.RunFrames();

        // A persistent object, because the steps may change the scene.
        SceneObject host = game.Scenes.Persistent.Add("Steps", o => o.Add(new StepsHost()));
        Routine steps = host.Get<StepsHost>()!.StartRoutine(scene.Steps());
        for (int frame = 0; !steps.IsDone; frame++)
        {
            Assert.True(frame < LongestRun, "Its steps do not come to an end.");
            game.RunFrames();
        }
        DrawCheck.Run(game, frames: 50);
    }

    /// <summary>Starts the program with a real window, so that shaders are compiled and textures are painted.</summary>
    [Theory]
    [InlineData("Blast", "burst")]
    [InlineData("Interface", "")]
    public void A_picture_is_taken_without_an_error(string scene, string view)
    {
        DirectoryInfo folder = Directory.CreateTempSubdirectory();
        try
        {
            string[] words = [typeof(Player).Assembly.Location, "picture", scene, view, "--size", "640x360", "--quality", "medium", "--data", "data"];
            using Process program = Process.Start(new ProcessStartInfo("dotnet", words) { WorkingDirectory = folder.FullName, RedirectStandardError = true })!;
            string complaints = program.StandardError.ReadToEnd();
            program.WaitForExit();
            Assert.True(program.ExitCode == 0, complaints);
            Assert.True(new FileInfo(Directory.GetFiles(folder.FullName, "*.png").Single()).Length > 50_000, "The picture is all but empty.");
        }
        finally
        {
            folder.Delete(recursive: true);
        }
    }

    private sealed class StepsHost : Component;
}
