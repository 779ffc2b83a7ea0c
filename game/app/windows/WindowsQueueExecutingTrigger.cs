using UIWindowManager;

/// <summary>Lets a scene say whether the windows that wait for it may open as soon as it stands.</summary>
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
        WindowManager.WindowsQuqueAutoExequtingValidation -= Answer;         // it is about this one time
        if (!AutoExecutionAllowed)
            args.DisallowAutoExecution();
    }
}
