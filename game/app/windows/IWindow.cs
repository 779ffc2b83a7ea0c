using UIWindowManager.Sorting;

namespace UIWindowManager;

/// <summary>Window as used by the <see cref="WindowManager"/>.</summary>
public interface IWindow : IWindowBase, ISortingOrderRange
{
    /// <summary>Raised when the window starts to open or close, before <see cref="Opening"/> and <see cref="Closing"/>.</summary>
    event Action<IWindow> MotionStart;

    /// <summary>Raised at the end of the animation, before <see cref="Opened"/> and <see cref="Closed"/>.</summary>
    event Action<IWindow> MotionEnd;

    event Action<IWindow> Opening;
    event Action<IWindow> Opened;
    event Action<IWindow> Closing;
    event Action<IWindow> Closed;

    Canvas Canvas { get; }

    /// <summary>Dark image behind the window. Null for windows that leave the rest of the screen usable.</summary>
    Image? Background { get; }

    /// <summary>While active, clicks reach neither the window nor anything below it.</summary>
    WindowRaycastBlocker RaycastBlocker { get; }

    /// <summary>While active, the window is invisible.</summary>
    ActivationStack VisibilityDisabler { get; }

    bool IsTopmostWindow { get; }

    bool IsHandlingBackEvent { get; }

    WindowState State { get; }

    /// <summary>Draws the window above all others. The window opened last still counts as the topmost one.</summary>
    void MoveOnTop();

    /// <summary>Handles a click beside the window.</summary>
    void BackgroundBack();

    /// <summary>Handles Escape.</summary>
    void Back();

    void Close();
}
