using Tests.App;

namespace Tests.Tutorials;

public sealed class BattleFlowTests
{
    private const string Battle = "TutorialFirstScene";

    private readonly List<string> _journal = [];

    /// <param name="end">What ends the battle.</param>
    /// <param name="events">Events that the tutorial receives.</param>
    [Theory]
    [InlineData("won", "run, won, Continue after Win")]
    [InlineData("lost", "run, lost, Continue after Lost, Battle after a lost battle, run with restart")]
    [InlineData("left", "run, paused, left, Battle after a left battle, run with restart")]
    [InlineData("restarted", "run, paused, run with restart")]
    public void Only_a_victory_completes_the_tutorial_and_any_other_end_restarts_its_battle(string end, string events)
    {
        using HeadlessGame game = StartedGame.Begin(withTutorials: true, rebind: container => container.Bind(CreateTutorials(container)));
        var scenes = new List<string>();
        game.Scenes.ActiveChanged += scene => scenes.Add(scene.Name);
        game.RunUntilUncovered(Battle);
        switch (end)
        {
            case "won": TutorialFirstScene.Instance!.Win(); break;
            case "lost": MainBuilding.Instance!.TakeDamage(new DamageArgs(100_000, Vector3.Zero)); break;
            default:
                UIManager.Instance!.PauseButton();
                (end == "left" ? (Action)UIManager.Instance.ExitButton : UIManager.Instance.RestartButton)();
                break;
        }
        if (end is "won" or "lost")
        {
            Button button = UIManager.Instance!.endGamePanel.Get<EndGamePanel>()!.continueButton;
            game.RunUntil(() => button is { IsUsable: true, Object.IsActive: true });
            game.Run(1);
            Assert.Equal(end == "lost", Follower.FindHand() is not null);
            FakeMouse.Click(button);
            game.RunUntilUncovered("MainScene");
        }
        if (end is "lost" or "left")
        {
            game.RunUntil(() => game.Scenes.Active.Name == "MainScene" && Follower.FindHand() is not null);
            game.Run(0.5f);
            int coverings = 0;
            LoadingScreen.Instance.Begins += _ => coverings++;
            FakeMouse.Click(Follower.FindHand()!.Target!);
            game.RunUntilUncovered(Battle);
            Assert.Equal(1, coverings);
        }
        game.RunUntil(() => _journal.Count == events.Split(", ").Length);
        Assert.Equal(events, string.Join(", ", _journal));
        Assert.Equal(end == "won", game.Scenes.Persistent.Container.Get<PlayerCache>().TutorialCache.BeginGameTutorial.IsCompleted.Value);
        Assert.DoesNotContain("GameScene", scenes);
    }

    private TutorialCollection CreateTutorials(Container container)
    {
        Func<ITutorialScenario> create = () =>
        {
            JournalTutorial tutorial = container.Make<JournalTutorial>();
            tutorial.Journal = _journal;
            return tutorial;
        };
        return new TutorialCollection(create, create, create, create, create, create);
    }

    private sealed class JournalTutorial : DuskmereTutorialBase
    {
        public List<string> Journal { get; set; } = [];

        protected override bool PointOnContinueButton => true;

        protected override int BattleWave => 1;

        protected override ITutorialScenario GetThisScenario(TutorialCollection collection) => collection.BeginGameTutorial;

        protected override SimpleTutorialScenarioCache GetTutorialCache(TutorialCache tutorialCache) => tutorialCache.BeginGameTutorial;

        protected override ITutotrialScene? GetTutorialScene() => TutorialFirstScene.Instance;

        protected override string GetTutorialSceneName() => Battle;

        protected override void InternalDisposeResources() { }

        protected override Task BeginScenarioInternal(CancellationToken cancellationToken)
        {
            Journal.Add(string.Join(" with ", ExtraArgs.Keys.Prepend("run")));
            LevelWin += () => Journal.Add("won");
            LevelLost += () => Journal.Add("lost");
            ContinueButtonClicked += result => Journal.Add($"Continue after {result}");
            PauseClicked += () => Journal.Add("paused");
            ExitFromLevel += () => Journal.Add("left");
            TutorialRestartedAfterLost += () => Journal.Add("Battle after a lost battle");
            TutorialRestartedAfterExit += () => Journal.Add("Battle after a left battle");
            return base.BeginScenarioInternal(cancellationToken);
        }
    }
}
