namespace UIWindowManager;

/// <summary>Callbacks of the window manager directly before and after the events of a window.</summary>
public sealed class WindowsEventsAdapter
{
    public Action<IWindow>? PreOpening { get; init; }
    public Action<IWindow>? PreOpened { get; init; }
    public Action<IWindow>? PreClosing { get; init; }
    public Action<IWindow>? PreClosed { get; init; }
    public Action<IWindow>? PreMotionStart { get; init; }
    public Action<IWindow>? PreMotionEnd { get; init; }
    public Action<IWindow>? PostOpening { get; init; }
    public Action<IWindow>? PostOpened { get; init; }
    public Action<IWindow>? PostClosing { get; init; }
    public Action<IWindow>? PostClosed { get; init; }
    public Action<IWindow>? PostMotionStart { get; init; }
    public Action<IWindow>? PostMotionEnd { get; init; }
}
