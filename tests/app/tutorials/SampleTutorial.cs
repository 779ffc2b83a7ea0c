namespace Tests.App.Tutorials;

/// <summary>A tutorial whose steps are given by the test.</summary>
public sealed class SampleTutorial(Func<SampleTutorial, Task> steps) : TutorialScenarioBase
{
    public override bool IsCompleted { get; protected set; }

    public Disposer CleanUp => _disposer;

    public Task Begin(CancellationToken token = default)
    {
        // The test runner has replaced the context that the game has set.
        SynchronizationContext.SetSynchronizationContext(Game.Current.MainThread);
        return BeginScenario(token);
    }

    public new Task WaitUntil(Func<bool> predicate, CancellationToken token = default) => base.WaitUntil(predicate, token);

    public new Task WaitForSeconds(float seconds) => base.WaitForSeconds(seconds);

    public new Task WaitForSecondsRealtime(float seconds) => base.WaitForSecondsRealtime(seconds);

    public new Task WaitForButtonPressed(Button button, CancellationToken token = default) => base.WaitForButtonPressed(button, token);

    public new Task WaitForToggleClicked(Toggle toggle) => base.WaitForToggleClicked(toggle);

    public new Task<T?> WaitUntilTutorialTargetFound<T>(string name, CancellationToken token) where T : class => base.WaitUntilTutorialTargetFound<T>(name, token);

    public new void PointObject(EngineObject target, Func<SceneObject, bool>? isVisible = null) => base.PointObject(target, isVisible);

    public new void CutoutObject(EngineObject target, float? size = null) => base.CutoutObject(target, size);

    protected override Task BeginScenarioInternal(CancellationToken cancellationToken) => steps(this);

    protected override void InternalDisposeResources() { }
}
