namespace UIWindowManager.Adapters;

/// <summary>Deactivates an object while a window is open.</summary>
public sealed class ObjectHider : Component
{
    public enum Trigger
    {
        /// <summary>Listens only while this component is enabled. If it hides its own object, the object is not shown again.</summary>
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
