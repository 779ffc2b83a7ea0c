namespace Orvane.Core.Tutorial;

/// <summary>Starts tutorials, knows which are running, and logs how they failed.</summary>
public sealed class TutorialRunner(Log log) : ITutorialRunner
{
    private readonly List<ITutorialScenario> _runningScenarios = [];

    public event Action? Changed;

    public IReadOnlyList<ITutorialScenario> RunningTutorials => [.. _runningScenarios];

    public bool IsAnyTutorialRunning => _runningScenarios.Count > 0;

    public void Run(ITutorialScenario scenario, IEnumerable<KeyValuePair<string, object>>? extraArgs = null) =>
        RunToEnd(scenario, extraArgs).Forget();

    private async Task RunToEnd(ITutorialScenario scenario, IEnumerable<KeyValuePair<string, object>>? extraArgs)
    {
        _runningScenarios.Add(scenario);
        log.Raise(nameof(Changed), Changed);
        try
        {
            await scenario.BeginScenario(CancellationToken.None, extraArgs);
        }
        catch (OperationCanceledException cancellation)
        {
            log.Info(cancellation.ToString());
        }
        catch (Exception exception)
        {
            log.Error($"The tutorial {scenario}", exception);
        }
        log.Guard($"Disposing the tutorial {scenario}", scenario.Dispose);
        _runningScenarios.Remove(scenario);
        log.Raise(nameof(Changed), Changed);
    }
}
