// Stand-in until the tutorials exist

/// <summary>None is ever running.</summary>
public sealed class TutorialRunner(Log log) : ITutorialRunner
{
    public bool IsAnyTutorialRunning => false;

    public void Run(ITutorialScenario scenario, params object[] extraArgs) => log.Info($"The tutorial {scenario.GetType().Name} is asked for.");
}
