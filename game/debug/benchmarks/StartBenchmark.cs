using System.Diagnostics;

/// <summary>Starts the game with everything bought, and prints the waiting times: until the first frame, until the town is visible, and for other scenes.</summary>
/// <remarks>Only a second run shows the usual times, because the first one also creates sounds and other files. The processor time of all threads depends less on other programs.</remarks>
public sealed class StartBenchmark : Benchmark
{
    public override void Run(Options options)
    {
        using WindowGame game = Player.OpenWindow(options);
        Container services = game.Scenes.Persistent.Container;
        services.Get<PlayerCache>().TutorialCache.CompleteAll();
        services.Get<GameProgress>().CurrentWave.Value = 50;
        Loadout.EquipEverything();
        game.Preferences.SetInt(PrivacyPanel.SettledKey, 1);
        game.Scenes.Persistent.Add("Traveller", o => o.Add(new Traveller()));
        Player.Play(game);
    }

    private sealed class Traveller : Component
    {
        private static readonly string[] s_scenes = [SceneNames.Battle, SceneNames.Menu, SceneNames.Moon, SceneNames.Menu];

        private readonly Process _process = Process.GetCurrentProcess();

        protected override void OnFirstFrame() => StartRoutine(Travel());

        private IEnumerator<Wait> Travel()
        {
            yield return Wait.EndOfFrame;           // the next frame also changes the scene
            PrintSinceStart("start to the first picture");
            ILoadingScreen screen = LoadingScreen.Instance;
            yield return Wait.Until(() => Game.Current.Scenes.Active.Name == SceneNames.Menu && screen.IsFullHided);
            PrintSinceStart("start to the town");

            (long Time, double Work) covered = default;
            string result = "";
            screen.FullFaded += _ => covered = (Stopwatch.GetTimestamp(), ReadWork());
            screen.Completed += _ => result = Describe(Stopwatch.GetElapsedTime(covered.Time).TotalSeconds, ReadWork() - covered.Work);
            for (int trip = 0; trip < 2 * s_scenes.Length; trip++)
            {
                yield return Wait.RealSeconds(2);
                string from = Game.Current.Scenes.Active.Name, to = s_scenes[trip % s_scenes.Length];
                SceneLoader.Instance.LoadSceneAsync(to).Forget();
                yield return Wait.Until(() => Game.Current.Scenes.Active.Name == to && screen.IsFullHided);
                Console.WriteLine($"{$"{from} to {to}",-40}{result}");
            }
            Game.Current.Window.Close();
        }

        private static string Describe(double seconds, double work) => $"{seconds,6:0.00} s, {work,6:0.00} s of work";

        private void PrintSinceStart(string what) =>
            Console.WriteLine($"{what,-40}{Describe((Game.Current.Clock.LocalDate - _process.StartTime).TotalSeconds, ReadWork())}");

        /// <summary>Processor time of all threads, in seconds.</summary>
        private double ReadWork()
        {
            _process.Refresh();
            return _process.TotalProcessorTime.TotalSeconds;
        }
    }
}
