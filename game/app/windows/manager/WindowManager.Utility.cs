using UIWindowManager.Sorting;

namespace UIWindowManager;

public sealed partial class WindowManager
{
    /// <summary>Queries about windows. The topmost window is the one opened last, which is not necessarily drawn last.</summary>
    public static class Utility
    {
        /// <summary>Raised with the number of active windows when one starts to open or has closed.</summary>
        public static event Action<int>? ActiveWindowsCountChanged;

        public static IReadOnlyList<IWindow> ActiveWindows => s_activeWindows;

        public static int ActiveWindowsCount => s_activeWindows.Count;

        /// <summary>Active windows that block the rest of the screen.</summary>
        public static IEnumerable<IWindow> ActiveModalWindows => s_activeWindows.Where(IsModal);

        public static int ActiveModalWindowsCount => s_activeWindows.Count(IsModal);

        public static bool IsAnyModalWindowActive => s_activeWindows.Exists(IsModal);

        public static bool IsAnyWindowOpened => s_activeWindows.Count > 0;

        public static bool IsAnyWindowQueued => s_queue.Count > 0;

        public static bool IsAnyWindowOpenedOrQueued => IsAnyWindowOpened || IsAnyWindowQueued;

        /// <summary>True while a window opens or closes, or was created in this frame.</summary>
        public static bool IsAnyWindowInMotion => s_windowsInMotion.Count + s_pendingWindows.Count > 0;

        public static IWindow? TopmostWindow => s_activeWindows.LastOrDefault();

        public static WindowsSortingOrderStack SortingStack => s_sortingStack;

        public static bool IsTopmostWindow(IWindow window) => TopmostWindow == window;

        public static bool IsTopmostWindow(IWindowHandler handler) => TopmostWindow is { } window && IsOf(window, handler);

        public static T? GetWindowIfOpened<T>(IWindowHandler<T> handler) where T : AWindowBase =>
            s_activeWindows.OfType<T>().FirstOrDefault(window => IsOf(window, handler));

        public static bool IsWindowOpened(IWindowHandler handler) => s_activeWindows.Exists(window => IsOf(window, handler));

        public static bool IsWindowQueued(IWindowHandler handler) => s_queue.Handlers.Any(queued => queued.Handler.AddresablesPath == handler.AddresablesPath);

        public static bool IsWindowOpenedOrQueued(IWindowHandler handler) => IsWindowOpened(handler) || IsWindowQueued(handler);

        public static WindowData GetDefaultWindowData(IWindowHandler handler) => new(handler.AddresablesPath);

        /// <returns>Null for a window without a handler.</returns>
        public static WindowData? GetDefaultWindowData(IWindow window) => window.Handler is { } handler ? GetDefaultWindowData(handler) : null;

        public static int GetDefaultWindowPriority(IWindowHandler handler) => GetDefaultWindowData(handler).Priority;

        public static int GetDefaultWindowPriority(IWindow window) => GetDefaultWindowData(window)?.Priority ?? 0;

        /// <summary>Draws a window above all others.</summary>
        public static void MoveOnTop(IWindow window)
        {
            if (!s_sortingStack.Remove(window))
                return;
            PutOnTop(window);
            s_sortingStack.Push(window);
        }

        internal static void RaiseCountChanged() => Log.Raise(nameof(ActiveWindowsCountChanged), ActiveWindowsCountChanged, ActiveWindowsCount);

        internal static void Reset() => ActiveWindowsCountChanged = null;

        private static bool IsModal(IWindow window) => window.Exists() && window.Background is { IsEnabled: true };

        private static bool IsOf(IWindow window, IWindowHandler handler) => window.Handler?.AddresablesPath == handler.AddresablesPath;
    }
}
