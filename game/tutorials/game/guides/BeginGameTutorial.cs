namespace Orvane.Duskmere.Tutorial;

/// <summary>Leads a new player into the first scripted battle. Winning it opens wave 2.</summary>
public sealed class BeginGameTutorial : DuskmereTutorialBase
{
    protected override bool PointOnContinueButton => true;

    protected override ITutorialScenario GetThisScenario(TutorialCollection collection) => collection.BeginGameTutorial;

    protected override SimpleTutorialScenarioCache GetTutorialCache(TutorialCache tutorialCache) => tutorialCache.BeginGameTutorial;

    protected override ITutotrialScene? GetTutorialScene() => TutorialFirstScene.Instance;

    protected override string GetTutorialSceneName() => nameof(TutorialFirstScene);

    protected override void InternalDisposeResources() { }

    protected override async Task BeginScenarioInternal(CancellationToken cancellationToken)
    {
        await base.BeginScenarioInternal(cancellationToken);
        if (!cancellationToken.IsCancellationRequested && ProgressManager.Instance.GetCurrentWave() == 1)
            ProgressManager.Instance.SetCurrentWave(2);
    }
}
