/// <summary>Decides for a scene whether queued windows may open as soon as it is loaded.</summary>
public sealed class WindowsQueueExecutingTrigger : Component
{
    public bool AutoExecutionAllowed { get; init; } = true;

    protected override void OnCreated()
    {
        WindowManager.WindowsQuqueAutoExequtingValidation += Answer;
        UntilRemoved(() => WindowManager.WindowsQuqueAutoExequtingValidation -= Answer);
    }

    private void Answer(WindowManager.AutoExecutionValidationEventArgs args)
    {
        WindowManager.WindowsQuqueAutoExequtingValidation -= Answer;         // applies only to this scene load
        if (!AutoExecutionAllowed)
            args.DisallowAutoExecution();
    }
}
