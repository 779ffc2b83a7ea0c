namespace Orvane.Core.Tutorial;

/// <summary>A tutorial. Each object runs once.</summary>
public interface ITutorialScenario : IDisposable
{
    /// <summary>False once the scenario has been disposed: it cannot be run again.</summary>
    bool IsValid { get; }

    /// <summary>The player has completed this tutorial, maybe in an earlier session.</summary>
    bool IsCompleted { get; }

    bool IsRunning { get; }

    /// <summary>Ends like the run: completed, cancelled or with its exception. The scenario is disposed by then.</summary>
    /// <param name="cancellationToken">Cancels the run.</param>
    /// <param name="extraArgs">For this run only. The last value of a key counts.</param>
    Task BeginScenario(CancellationToken cancellationToken, IEnumerable<KeyValuePair<string, object>>? extraArgs = null);

    /// <summary>Ends the run as completed, before it returns. Throws if called twice.</summary>
    void CompleteTutorial();

    /// <summary>Ends the run at its next wait. It does not count as completed.</summary>
    void CancelTutorial();
}
