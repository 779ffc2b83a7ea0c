public interface ITutorialRunner
{
    bool IsAnyTutorialRunning { get; }

    void Run(ITutorialScenario scenario, params object[] extraArgs);
}
