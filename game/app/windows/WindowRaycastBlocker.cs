namespace UIWindowManager;

/// <summary>Invisible image over a whole window that blocks clicks while it is active.</summary>
public sealed class WindowRaycastBlocker : IDisposable
{
    public WindowRaycastBlocker(Image raycastBlocker)
    {
        RaycastBlocker = raycastBlocker;
        ActivationStack = new ActivationStack(isActive => RaycastBlocker?.CatchesPointer = isActive);
    }

    public Image? RaycastBlocker { get; private set; }

    public ActivationStack ActivationStack { get; }

    public void Dispose() => RaycastBlocker = null;
}
