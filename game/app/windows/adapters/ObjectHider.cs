namespace UIWindowManager.Adapters;

/// <summary>Switches an object off while a window is open.</summary>
public sealed class ObjectHider : Component
{
    public enum Trigger
    {
        /// <summary>It listens while it is shown itself: what hides itself like this does not come back.</summary>
        WhileEnabled,

        WhileItExists,
    }

    public required SceneObject Target { get; init; }

    public Trigger ListensFor { get; init; } = Trigger.WhileItExists;

    protected override void OnCreated()
    {
        if (ListensFor != Trigger.WhileItExists)
            return;
        UntilRemoved(() => WindowManager.Utility.ActiveWindowsCountChanged -= Apply);
        Listen();
    }

    protected override void OnShown()
    {
        if (ListensFor != Trigger.WhileEnabled)
            return;
        UntilHidden(() => WindowManager.Utility.ActiveWindowsCountChanged -= Apply);
        Listen();
    }

    private void Listen()
    {
        WindowManager.Utility.ActiveWindowsCountChanged += Apply;
        Apply(WindowManager.Utility.ActiveWindowsCount);
    }

    private void Apply(int count) => Target.SetActive(count < 1);
}
