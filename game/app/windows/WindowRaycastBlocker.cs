namespace UIWindowManager;

/// <summary>An invisible picture over a whole window. While anybody holds it on, clicks end there.</summary>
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
