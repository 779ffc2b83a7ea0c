namespace UIWindowManager;

public sealed partial class WindowManager
{
    /// <summary>Information for developers.</summary>
    public static class UtilityDebug
    {
        public static event Action? ActiveWindowsChanged;
        public static event Action? CurrentQueueChanged;
        public static event Action? ScheduleChanged;

        public static IReadOnlyList<IWindowBase> ActiveWindows => s_activeWindows;

        public static IWindowsQueue CurrentQueue => s_queue;

        /// <summary>Windows that wait for other scenes.</summary>
        public static IReadOnlyDictionary<SceneType, IWindowsQueue> Schedule => s_schedule.ToDictionary(pair => pair.Key, IWindowsQueue (pair) => pair.Value);

        public static int WindowsInMotionCount => s_windowsInMotion.Count + s_pendingWindows.Count;

        internal static void RaiseActiveWindowsChanged() => Log.Raise(nameof(ActiveWindowsChanged), ActiveWindowsChanged);

        internal static void RaiseCurrentQueueChanged() => Log.Raise(nameof(CurrentQueueChanged), CurrentQueueChanged);

        internal static void RaiseScheduleChanged() => Log.Raise(nameof(ScheduleChanged), ScheduleChanged);

        internal static void Reset() => (ActiveWindowsChanged, CurrentQueueChanged, ScheduleChanged) = (null, null, null);
    }
}
