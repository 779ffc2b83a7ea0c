namespace UIWindowManager;

// Queues of windows that must not cover each other. Each opens after the previous one has closed.
public sealed partial class WindowManager
{
    private static readonly Dictionary<SceneType, WindowsQueue> s_schedule = [];     // for scenes that are not loaded
    private static WindowsQueue s_queue = new();
    private static Routine? s_autoExecutorDelayer;

    public delegate void AutoExecutionValidationHandler(AutoExecutionValidationEventArgs args);

    /// <summary>Raised when the last window of the queue has closed.</summary>
    public static event Action? QueueExecutingCompleted;

    /// <summary>Raised after a scene has been loaded, before its queued windows open. Handlers can prevent that.</summary>
    public static event AutoExecutionValidationHandler? WindowsQuqueAutoExequtingValidation;

    /// <summary>Returns the type of the current scene.</summary>
    public static Func<SceneType> GetCurrentSceneTypeRequested { get; set; } = null!;

    public static bool IsQueueExecuting { get; private set; }

    /// <summary>Opens a window immediately if possible. Otherwise adds it to the queue.</summary>
    /// <param name="windowHandler">Handler of the window.</param>
    /// <param name="windowInitializator">Called with the new window to initialise it.</param>
    /// <param name="queueValidator">Called before the window opens. Returning false discards it. Null: it always opens.</param>
    /// <param name="keepInqueueUntilShown">True: if the scene changes before, the window waits until the scene is loaded again.</param>
    /// <param name="windowsParent">Parent of the window. Null: default.</param>
    public static void CreateOrEnqueueWindow<T>(IWindowHandler<T> windowHandler, Action<T>? windowInitializator = null, Func<bool>? queueValidator = null, bool keepInqueueUntilShown = false, SceneObject? windowsParent = null)
        where T : AWindowBase
    {
        QueuedWindowHandler entry = MakeEntry(windowHandler, windowInitializator, queueValidator, keepInqueueUntilShown, windowsParent);
        if (CanShowImmediate())
        {
            entry.ShowWindow();
            return;
        }
        s_queue.EnqueueUnlessReplaced(entry);
        UtilityDebug.RaiseCurrentQueueChanged();
    }

    /// <summary>Adds a window to the queue of a scene. For the current scene, it waits until the scene is loaded again.</summary>
    public static void ScheduleWindowCreation<T>(SceneType scene, IWindowHandler<T> windowHandler, Action<T>? windowInitializator = null, Func<bool>? queueValidator = null, bool keepInqueueUntilShown = false, SceneObject? windowsParent = null)
        where T : AWindowBase
    {
        ScheduledQueue(scene).EnqueueUnlessReplaced(MakeEntry(windowHandler, windowInitializator, queueValidator, keepInqueueUntilShown, windowsParent));
        UtilityDebug.RaiseScheduleChanged();
    }

    public static void EnqueueOrScheduleWindow<T>(SceneType scene, IWindowHandler<T> windowHandler, Action<T>? windowInitializator = null, Func<bool>? queueValidator = null, bool keepInqueueUntilShown = false, SceneObject? windowsParent = null)
        where T : AWindowBase
    {
        if (scene == GetCurrentSceneTypeRequested())
            CreateOrEnqueueWindow(windowHandler, windowInitializator, queueValidator, keepInqueueUntilShown, windowsParent);
        else
            ScheduleWindowCreation(scene, windowHandler, windowInitializator, queueValidator, keepInqueueUntilShown, windowsParent);
    }

    /// <summary>Opens the first window of the queue, even if other windows are open. The others follow one after another.</summary>
    public static void ExecuteQueue()
    {
        if (!IsQueueExecuting)
            InternalExecuteQueue();
    }

    public static void ClearAllQueues()
    {
        ClearCurrentQueue();
        if (s_schedule.Count == 0)
            return;
        s_schedule.Clear();
        UtilityDebug.RaiseScheduleChanged();
    }

    /// <summary>Opens the windows that wait for this scene, one frame later, so that the scene's objects can prevent it.</summary>
    public static void SceneLoadedAndActivated()
    {
        s_queue = s_schedule.Remove(GetCurrentSceneTypeRequested(), out WindowsQueue? scheduled) ? scheduled : new WindowsQueue();
        UtilityDebug.RaiseScheduleChanged();
        UtilityDebug.RaiseCurrentQueueChanged();
        IsQueueExecuting = false;

        s_autoExecutorDelayer?.Stop();
        s_autoExecutorDelayer = s_instance.InvokeSkipOneFrame(() =>
        {
            var args = new AutoExecutionValidationEventArgs();
            WindowsQuqueAutoExequtingValidation?.Invoke(args);
            if (args.IsAutoExecutionAllowed)
                InternalAutoExecuteQueue();
        });
    }

    private static QueuedWindowHandler MakeEntry<T>(IWindowHandler<T> handler, Action<T>? initializator, Func<bool>? validator, bool keep, SceneObject? parent) where T : AWindowBase =>
        new(handler, () => Create(handler, Game.Current.Assets.Load<Template>(handler.AddresablesPath), parent, initializator), validator, keep);

    private static bool CanShowImmediate()
    {
        ClearInvalidWindows();
        return Utility.TopmostWindow?.Handler is { } topmost ? topmost.DataCopy.AllowOthersShowOverlayed : !Utility.IsAnyWindowQueued;
    }

    /// <summary>Opens the first window that is still valid.</summary>
    private static void InternalExecuteQueue()
    {
        IsQueueExecuting = s_queue.Count > 0;
        if (!IsQueueExecuting)
            return;
        while (s_queue.Count > 0 && !s_queue.Dequeue().ShowWindow()) { }
        UtilityDebug.RaiseCurrentQueueChanged();
    }

    private static void InternalAutoExecuteQueue()
    {
        if (Utility.IsAnyWindowOpened || Utility.IsAnyWindowInMotion)
            return;
        bool wasExecuting = IsQueueExecuting;
        InternalExecuteQueue();
        if (wasExecuting && !IsQueueExecuting)
            Log.Raise(nameof(QueueExecutingCompleted), QueueExecutingCompleted);
    }

    private static void ClearCurrentQueueAndRescheduleWindows()
    {
        foreach (QueuedWindowHandler entry in s_queue.Kept)
        {
            ScheduledQueue(GetCurrentSceneTypeRequested()).Enqueue(entry);
            UtilityDebug.RaiseScheduleChanged();
        }
        ClearCurrentQueue();
    }

    private static void ClearCurrentQueue()
    {
        if (s_queue.Count == 0)
            return;
        s_queue.Clear();
        UtilityDebug.RaiseCurrentQueueChanged();
    }

    private static WindowsQueue ScheduledQueue(SceneType scene) => s_schedule.TryGetValue(scene, out WindowsQueue? queue) ? queue : s_schedule[scene] = new WindowsQueue();

    private static void ResetQueues()
    {
        (QueueExecutingCompleted, WindowsQuqueAutoExequtingValidation) = (null, null);
        s_schedule.Clear();
        s_queue = new WindowsQueue();
        s_autoExecutorDelayer = null;
        GetCurrentSceneTypeRequested = static () => SceneTypeFromSceneName.Current;
        IsQueueExecuting = false;
    }

    /// <summary>Arguments with which a scene can keep its queued windows from opening.</summary>
    public sealed class AutoExecutionValidationEventArgs
    {
        public bool IsAutoExecutionAllowed { get; private set; } = true;

        public void DisallowAutoExecution() => IsAutoExecutionAllowed = false;
    }
}
