using System.Diagnostics;

/// <summary>Loads the battle and the menu a hundred times, to find leaks and long waits.</summary>
public sealed class TripsBenchmark : Benchmark
{
    private const int Trips = 100;

    /// <summary>Seconds in the battle, enough for the first enemies to appear.</summary>
    private const float SecondsOfBattle = 8;

    public override void Run(Options options)
    {
        using var game = new HeadlessGame(BootstrapInstaller.Install);
        game.Scenes.Persistent.Container.Get<PlayerCache>().TutorialCache.CompleteAll();
        game.Scenes.Load(InitScenes.InitScene);
        game.Run(seconds: 3);

        var there = new Passage(game);
        var back = new Passage(game);
        ReachableObjects? early = null;
        for (int trip = 1; trip <= Trips; trip++)
        {
            there.Go(() => game.Keyboard.Tap(Key.Enter));
            game.Run(SecondsOfBattle);
            back.Go(() => SceneLoader.Instance.LoadSceneAsync(SceneNames.Menu).Forget());
            game.Run(seconds: 1);
            if (trip == 2)
                early = Count(game, trip);
        }
        foreach ((string type, int more) in Count(game, Trips).Since(early!).Take(10))
            Console.WriteLine($"  {more} more {type}");
        Console.WriteLine($"Into the battle: {there}");
        Console.WriteLine($"Back to the menu: {back}");
    }

    private static ReachableObjects Count(HeadlessGame game, int trip)
    {
        SceneObject[] roots = [.. game.Scenes.Active.Roots, .. game.Scenes.Persistent.Roots];
        var reachable = ReachableObjects.Find();
        Console.WriteLine($"After trip {trip,3}: {roots.Sum(Living)} living objects, {game.Voices.PlayingCount} voices of {game.Voices.SourceCount}, "
            + $"{roots.Sum(root => root.AllInChildren<Canvas>(withInactive: true).Count())} canvases, {reachable.Handlers} listeners");
        return reachable;

        static int Living(SceneObject target) => 1 + target.Children.Sum(Living);
    }

    /// <summary>One direction of the trip, with its best time.</summary>
    private sealed class Passage(HeadlessGame game)
    {
        private double _untilLoaded = double.MaxValue, _setUp = double.MaxValue, _work = double.MaxValue;

        public void Go(Action ask)
        {
            ILoadingScreen screen = LoadingScreen.Instance;
            Scene left = game.Scenes.Active;
            ask();
            long start = Stopwatch.GetTimestamp();
            RunUntil(() => screen.IsFullFaded);
            _untilLoaded = Math.Min(_untilLoaded, RunUntil(() => game.Scenes.Active != left));
            _setUp = Math.Min(_setUp, RunUntil(() => !screen.IsInProcess));
            RunUntil(() => screen.IsFullHided);
            _work = Math.Min(_work, Stopwatch.GetElapsedTime(start).TotalMilliseconds);
        }

        public override string ToString() =>
            $"covered for {_untilLoaded:F2} s between the fades, and {_setUp:F2} s more for the scene's own set-up; {_work:F1} ms of work in all its frames";

        /// <returns>Returns the waiting time in seconds.</returns>
        private double RunUntil(Func<bool> isOver)
        {
            double start = game.Clock.RealNow;
            while (!isOver())
            {
                if (game.Clock.RealNow - start > 30)
                    throw new CheckFailedException("The change of scene does not come to an end.");
                game.RunFrames();
            }
            return game.Clock.RealNow - start;
        }
    }
}
