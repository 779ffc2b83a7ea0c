namespace Orvane.Core.Tutorial;

public interface ITutorialRunner
{
    /// <summary>Raised when a scenario has started or ended.</summary>
    event Action? Changed;

    /// <summary>A copy, in the order in which the scenarios were started.</summary>
    IReadOnlyList<ITutorialScenario> RunningTutorials { get; }

    bool IsAnyTutorialRunning { get; }

    /// <summary>Starts a scenario, which runs up to its first wait before this returns.</summary>
    void Run(ITutorialScenario scenario, IEnumerable<KeyValuePair<string, object>>? extraArgs = null);
}
