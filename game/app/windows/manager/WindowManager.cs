using UIWindowManager.Sorting;

namespace UIWindowManager;

/// <summary>Creates, sorts, queues and tracks all windows of the game.</summary>
/// <remarks>A new window opens in its first frame. Until then, the caller can initialise it.</remarks>
public sealed partial class WindowManager : Component
{
    internal const string SortingLayer = "UI";

    private const int MinSortingOrder = 100;
    private const int SortingOrderSpacing = 100;

    private static readonly List<IWindow> s_activeWindows = [];             // in opening order
    private static readonly WindowsSortingOrderStack s_sortingStack = new();
    private static readonly HashSet<int> s_windowsInMotion = [];            // instance ids of their root objects
    private static readonly HashSet<int> s_pendingWindows = [];             // created in this frame and not opening yet
    private static readonly List<AssetHandle<Template>> s_preloadedOperations = [];
    private static WindowManager? s_instance;

    static WindowManager()
    {
        Statics.ResetWith(Reset);
        Reset();
    }

    public static event Action<IWindow>? AnyMotionStart;
    public static event Action<IWindow>? AnyMotionEnd;
    public static event Action<IWindow>? AnyOpening;
    public static event Action<IWindow>? AnyOpened;
    public static event Action<IWindow>? AnyClosing;
    public static event Action<IWindow>? AnyClosed;

    /// <summary>True: Escape closes the topmost window.</summary>
    public static bool HandleBackButton { get; set; }

    /// <summary>Default parent of new windows. Null: they have no parent.</summary>
    public static SceneObject? WindowsParent { get; set; }

    /// <summary>Creates an instance of a window's template.</summary>
    public static Func<Template, SceneObject?, SceneObject> InstantiateMethod { get; set; } = null!;

    private static Log Log => Game.Current.Log;

    /// <summary>Sends Escape to the last opened window that handles it. Does nothing while a window opens or closes.</summary>
    public static void BackBurronPressed()
    {
        if (HandleBackButton && !Utility.IsAnyWindowInMotion)
            s_activeWindows.FindLast(window => window.IsHandlingBackEvent)?.Back();
    }

    public static void CloseAllWindowsAndClearCurrentQuque()
    {
        ClearCurrentQueue();
        foreach (IWindow window in s_activeWindows.ToArray())
        {
            if (window.Exists())
                window.Close();
        }
    }

    /// <summary>Removes all open windows from the lists, because they are destroyed with their scene.</summary>
    public static void SceneLoadingRequested()
    {
        bool wasAnyActive = Utility.IsAnyWindowOpened;
        ForgetWindows();
        if (wasAnyActive)
            UtilityDebug.RaiseActiveWindowsChanged();

        s_preloadedOperations.ForEach(template => template.Release());
        s_preloadedOperations.Clear();
        ClearCurrentQueueAndRescheduleWindows();
    }

    protected override void OnCreated()
    {
        if (s_instance.Exists())
        {
            Destroy();
            return;
        }
        s_instance = this;
    }

    protected override void OnUpdate()
    {
        if (s_instance == this && Game.Current.Keyboard.IsPressed(Key.Escape) && Orvane.Core.LoadingScreen.Instance is not { IsInProcess: true })
            BackBurronPressed();
    }

    protected override void OnLateUpdate() => s_pendingWindows.Clear();

    private static void Reset()
    {
        (AnyMotionStart, AnyMotionEnd, AnyOpening, AnyOpened, AnyClosing, AnyClosed) = (null, null, null, null, null, null);
        ForgetWindows();
        s_preloadedOperations.Clear();
        s_instance = null;
        HandleBackButton = true;
        WindowsParent = null;
        InstantiateMethod = static (template, parent) => template.Instantiate(parent);
        ResetQueues();
        Utility.Reset();
        UtilityDebug.Reset();
    }

    private static void ForgetWindows()
    {
        s_activeWindows.Clear();
        s_sortingStack.Clear();
        s_windowsInMotion.Clear();
        s_pendingWindows.Clear();
    }

    private static void ClearInvalidWindows()
    {
        s_sortingStack.RemoveInvalideItems();
        if (s_activeWindows.RemoveAll(static window => !window.Exists()) > 0)
            UtilityDebug.RaiseActiveWindowsChanged();
    }
}
