using System.Globalization;
using Orvane.IngameDebug;

namespace Orvane.Duskmere.IngameDebug;

/// <summary>Cancels the running tutorials, and starts one by its index in the collection.</summary>
internal sealed class RunTutorial(ITutorialRunner runner, TutorialCollection collection) : InputDebugCommand(nameof(RunTutorial))
{
    public override string Hint => "Tutor index:";

    protected override void Execute(string? value)
    {
        if (int.TryParse(value, CultureInfo.CurrentCulture, out int index))
            Run(index).Forget();
    }

    private async Task Run(int index)
    {
        foreach (ITutorialScenario tutorial in runner.RunningTutorials)
            tutorial.CancelTutorial();
        await Task.Yield();
        await Task.Yield();
        runner.Run(collection[index]);
    }
}

/// <summary>Ends the running tutorials and marks all as not completed.</summary>
internal sealed class ClearTutorialCache(ITutorialRunner runner, PlayerCache cache) : DebugCombandBase(nameof(ClearTutorialCache))
{
    public override void Execute()
    {
        // First, because a tutorial that completes writes its own state.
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
