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

    public Task WaitUntil(Func<bool> predicate) => base.WaitUntil(predicate);

    public new Task WaitForSeconds(float seconds) => base.WaitForSeconds(seconds);

    public new Task WaitForSecondsRealtime(float seconds) => base.WaitForSecondsRealtime(seconds);

    public Task WaitForButtonPressed(Button button) => base.WaitForButtonPressed(button);

    public new Task WaitForToggleClicked(Toggle toggle) => base.WaitForToggleClicked(toggle);

    public new Task<T?> WaitUntilTutorialTargetFound<T>(string name, CancellationToken token) where T : class => base.WaitUntilTutorialTargetFound<T>(name, token);

    public new void PointObject(EngineObject target, Func<SceneObject, bool>? isVisible = null) => base.PointObject(target, isVisible);

    public void CutoutObject(EngineObject target) => base.CutoutObject(target);

    protected override Task BeginScenarioInternal(CancellationToken cancellationToken) => steps(this);

    protected override void InternalDisposeResources() { }
}
