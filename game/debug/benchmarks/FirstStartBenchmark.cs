using System.Diagnostics;

/// <summary>Starts the game as a new player does, without any computed file, and prints when the first battle can be played, how long its frames take, and when the town is visible.</summary>
/// <remarks>Sounds are created even if there is no sound device, because players have one. The processor time of all threads depends less on other programs.</remarks>
public sealed class FirstStartBenchmark : Benchmark
{
    public override void Run(Options options)
    {
        DirectoryInfo folder = Directory.CreateTempSubdirectory();
        try
        {
            using WindowGame game = Player.OpenWindow(options with { Data = folder.FullName });
            game.Scenes.Persistent.Add("Watch", o => o.Add(new Watch()));
            Player.Play(game);
        }
        finally
        {
            folder.Delete(recursive: true);
        }
    }

    private sealed class Watch : Component
    {
        private readonly Process _process = Process.GetCurrentProcess();
        private double _start, _startWork;

        protected override void OnFirstFrame() => StartRoutine(Measure());

        private IEnumerator<Wait> Measure()
        {
            Game.Current.Voices.IsAudible = true;
            yield return Wait.EndOfFrame;           // the next frame also changes the scene
            Print("start to the first picture");
            (_start, _startWork) = (ReadTime(), ReadWork());

            ILoadingScreen screen = LoadingScreen.Instance;
            yield return Wait.Until(() => Game.Current.Scenes.Active.Name == SceneNames.FirstTutorialBattle && screen.IsFullHided);
            Print("first picture to the first battle");
            Follower.Add();
            var frames = new List<double>(10_000);
            while (!screen.IsInProcess)
            {
                long start = Stopwatch.GetTimestamp();
                yield return Wait.NextFrame;
                frames.Add(Stopwatch.GetElapsedTime(start).TotalMilliseconds);
            }
            foreach ((string what, List<double> some) in new[] { ("its first 300 frames", frames[..300]), ("the others", frames[300..]) })
            {
                some.Sort();
                Console.WriteLine($"  {what,-38}{some[some.Count / 2],6:0.0} ms, the slowest twentieth {some[some.Count * 19 / 20]:0.0} ms, the worst {some[^1]:0.0} ms");
            }

            (_start, _startWork) = (ReadTime(), ReadWork());
            yield return Wait.Until(() => screen.IsFullHided);
            Print("first battle to the town");
            Game.Current.Window.Close();
        }

        private void Print(string what) => Console.WriteLine($"{what,-40}{ReadTime() - _start,6:0.00} s, {ReadWork() - _startWork,6:0.00} s of work");

        private double ReadTime() => (Game.Current.Clock.LocalDate - _process.StartTime).TotalSeconds;

        /// <summary>Processor time of all threads, in seconds.</summary>
        private double ReadWork()
        {
            _process.Refresh();
            return _process.TotalProcessorTime.TotalSeconds;
        }
    }
}
