// Stand-in until the tutorials exist

/// <summary>All count as completed. Nothing is read from or written to the save, or the real ones would never start.</summary>
public sealed class TutorialCollection
{
    public ITutorialScenario BeginGameTutorial { get; } = new Completed();
    public ITutorialScenario BuyWeapon { get; } = new Completed();
    public ITutorialScenario BuildConvertOperationsCenter { get; } = new Completed();
    public ITutorialScenario UseSkill { get; } = new Completed();
    public ITutorialScenario WaveProgressWaindow { get; } = new Completed();
    public ITutorialScenario ConquerMode { get; } = new Completed();

    private sealed class Completed : TutorialScenarioBase
    {
        public override bool IsCompleted { get => true; protected set { } }

        protected override Task BeginScenarioInternal(CancellationToken cancellationToken) => Task.CompletedTask;

        protected override void InternalDisposeResources() { }
    }
}
