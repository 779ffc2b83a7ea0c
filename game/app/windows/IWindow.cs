using UIWindowManager.Sorting;
using UIWindowManager.Windows;

namespace UIWindowManager;

/// <summary>A window as the <see cref="WindowManager"/> sees it.</summary>
public interface IWindow : IWindowBase, ISortingOrderRange
{
    /// <summary>It begins to open or to close; comes before <see cref="Opening"/> and <see cref="Closing"/>.</summary>
    event Action<IWindow> MotionStart;

    /// <summary>It has come to rest; comes before <see cref="Opened"/> and <see cref="Closed"/>.</summary>
    event Action<IWindow> MotionEnd;

    event Action<IWindow> Opening;
    event Action<IWindow> Opened;
    event Action<IWindow> Closing;
    event Action<IWindow> Closed;

    Canvas Canvas { get; }

    /// <summary>The dark picture behind it. A window without one leaves the rest of the screen alone.</summary>
    Image? Background { get; }

    /// <summary>While on, no click reaches the window or anything below it.</summary>
    WindowRaycastBlocker RaycastBlocker { get; }

    /// <summary>While on, the window cannot be seen.</summary>
    ActivationStack VisibilityDisabler { get; }

    bool IsTopmostWindow { get; }

    bool IsHandlingBackEvent { get; }

    WindowState State { get; }

    /// <summary>Draws it above all others. What was opened last is still what counts as topmost.</summary>
    void MoveOnTop();

    /// <summary>What a tap beside the window means.</summary>
    void BackgroundBack();

    /// <summary>What Escape means.</summary>
    void Back();

    void Close();
}
