using Events = AnalyticsEvents.Tutorial.BeginGame;

namespace Orvane.Duskmere.Tutorial;

/// <summary>Leads a new player into the first scripted battle.</summary>
public sealed class BeginGameTutorial : DuskmereTutorialBase
{
    private int _killedEnemiesCount;

    protected override bool PointOnContinueButton => true;

    protected override int BattleWave => 1;

    protected override ITutorialScenario GetThisScenario(TutorialCollection collection) => collection.BeginGameTutorial;

    protected override SimpleTutorialScenarioCache GetTutorialCache(TutorialCache tutorialCache) => tutorialCache.BeginGameTutorial;

    protected override ITutotrialScene? GetTutorialScene() => TutorialFirstScene.Instance;

    protected override string GetTutorialSceneName() => nameof(TutorialFirstScene);

    protected override void InternalDisposeResources() { }

    protected override async Task BeginScenarioInternal(CancellationToken cancellationToken)
    {
        Enemy.AnyKilled += CountKill;
        _disposer.Append(() => Enemy.AnyKilled -= CountKill);
        LevelWin += Events.LevelWin;
        LevelLost += Events.LevelLost;
        ContinueButtonClicked += NoteContinueButton;
        ExitFromLevel += Events.ExitFromLevel;
        TutorialRestartedAfterLost += Events.RestartLevelAfterLost;
        TutorialRestartedAfterExit += Events.RestartLevelAfterExiting;
        PauseClicked += Events.PauseButton;

        await base.BeginScenarioInternal(cancellationToken);
    }

    private static void NoteContinueButton(LevelResult result)
    {
        if (result == LevelResult.Win)
            Events.LevelWinContinueButton();
        else if (result == LevelResult.Lost)
            Events.LevelLostContinueButton();
    }

    private void CountKill(Enemy enemy) => Events.EnemyKilled(++_killedEnemiesCount);
}
