public interface ITutorialScenario
{
    bool IsCompleted { get; }
}
