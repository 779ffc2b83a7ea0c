using Orvane.IngameDebug;

namespace Orvane.Duskmere.IngameDebug;

/// <summary>Ends the running tutorials and marks all as not completed.</summary>
internal sealed class ClearTutorialCache(ITutorialRunner runner, PlayerCache cache) : DebugCombandBase(nameof(ClearTutorialCache))
{
    public override void Execute()
    {
        // First: a tutorial that is completed marks itself.
        foreach (ITutorialScenario tutorial in runner.RunningTutorials)
            tutorial.CompleteTutorial();
        foreach (IObservableProperty mark in cache.TutorialCache.Query<IObservableProperty>())
            mark.RestoreToDefaultValue();
    }
}

/// <summary>Ends the running tutorials and marks all as completed.</summary>
internal sealed class CompleteAllTutorials(ITutorialRunner runner, PlayerCache cache) : DebugCombandBase(nameof(CompleteAllTutorials))
{
    public override void Execute()
    {
        foreach (ITutorialScenario tutorial in runner.RunningTutorials)
            tutorial.CompleteTutorial();
        cache.TutorialCache.CompleteAll();
    }
}
