namespace Tests;

public class LogFileTests
{
    [Fact]
    public void Log_file_has_stack_traces_a_size_limit_and_keeps_the_previous_run()
    {
        using var folder = DiskFolder.OpenTemporary();
        string path = Path.Combine(folder.Path, "game.log");
        using var game = new HeadlessGame();
        for (int run = 1; run <= 3; run++)
        {
            using var file = new LogFile(path, $"Run {run}", game.Log, game.Clock);
            game.Log.Info("Only for the terminal");
            game.Scenes.Load(new SceneTemplate("Scene", scene => scene.Add("Broken", o => o.Add(new Broken()))));
            Assert.Throws<LoggedErrorException>(() => game.RunFrames());
            for (int i = 0; run == 3 && i < 30_000; i++)
                game.Log.Error(new string('x', 100));
            game.TakeErrors();
        }

        string before = File.ReadAllText(Path.Combine(folder.Path, "game.old.log"));
        Assert.Contains("Run 2 ", before, StringComparison.Ordinal);
        Assert.Contains($"at {typeof(Broken).FullName!.Replace('+', '.')}.OnCreated()", before, StringComparison.Ordinal);
        Assert.DoesNotContain("terminal", before, StringComparison.Ordinal);
        Assert.InRange(new FileInfo(path).Length, 1_000_000, 1_100_000);
        Assert.EndsWith($"The log is full.{Environment.NewLine}", File.ReadAllText(path), StringComparison.Ordinal);
    }

    private sealed class Broken : Component
    {
        protected override void OnCreated() => throw new InvalidOperationException("It is broken.");
    }
}
