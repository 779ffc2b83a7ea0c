namespace Orvane.Duskmere.Tutorial;

/// <summary>Stand-in until a tutorial exists. It counts as completed, and the save does not change.</summary>
internal sealed class MissingTutorial : TutorialScenarioBase
{
    public override bool IsCompleted { get => true; protected set { } }

    protected override Task BeginScenarioInternal(CancellationToken cancellationToken) => Task.CompletedTask;

    protected override void InternalDisposeResources() { }
}
