namespace Orvane.Core.Tutorial;

/// <summary>A tutorial. Each object runs once.</summary>
public interface ITutorialScenario : IDisposable
{
    /// <summary>False once the scenario has been disposed: it cannot be run again.</summary>
    bool IsValid { get; }

    /// <summary>True if the player has completed this tutorial, possibly in an earlier session.</summary>
    bool IsCompleted { get; }

    bool IsRunning { get; }

    /// <summary>Runs the tutorial. The task ends as the run does: completed, cancelled or with an exception. The scenario is then disposed.</summary>
    /// <param name="cancellationToken">Cancels the run.</param>
    /// <param name="extraArgs">Arguments for this run. If a key is repeated, its last value is used.</param>
    Task BeginScenario(CancellationToken cancellationToken, IEnumerable<KeyValuePair<string, object>>? extraArgs = null);

    /// <summary>Ends the run as completed, before it returns. Throws if called twice.</summary>
    void CompleteTutorial();

    /// <summary>Ends the run at its next wait. It does not count as completed.</summary>
    void CancelTutorial();
}
