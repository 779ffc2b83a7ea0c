namespace UIWindowManager;

public sealed partial class WindowManager
{
    // Callbacks of the manager for the states of each window.
    private static readonly WindowsEventsAdapter s_hooks = new()
    {
        PreOpening = static window =>
        {
            PutOnTop(window);
            s_sortingStack.Push(window);
            s_pendingWindows.Remove(window.Object.InstanceId);
            Activate(window);
        },
        PreMotionStart = static window => window.RaycastBlocker.ActivationStack.Activate(nameof(WindowManager)),
        PostMotionStart = static window =>
        {
            s_windowsInMotion.Add(window.Object.InstanceId);
            Log.Raise(nameof(AnyMotionStart), AnyMotionStart, window);
        },
        PostOpening = static window =>
        {
            Log.Raise(nameof(AnyOpening), AnyOpening, window);
            Utility.RaiseCountChanged();
        },
        PreMotionEnd = static window => window.RaycastBlocker.ActivationStack.TryDeactivate(nameof(WindowManager)),
        PostMotionEnd = static window =>
        {
            s_windowsInMotion.Remove(window.Object.InstanceId);
            Log.Raise(nameof(AnyMotionEnd), AnyMotionEnd, window);
        },
        PostOpened = static window => Log.Raise(nameof(AnyOpened), AnyOpened, window),
        PostClosing = static window => Log.Raise(nameof(AnyClosing), AnyClosing, window),
        PreClosed = static window =>
        {
            s_activeWindows.Remove(window);
            s_sortingStack.Remove(window);
            UtilityDebug.RaiseActiveWindowsChanged();
        },
        PostClosed = static window =>
        {
            Log.Raise(nameof(AnyClosed), AnyClosed, window);
            Utility.RaiseCountChanged();
            InternalAutoExecuteQueue();
        },
    };

    /// <summary>Opens a window above all others. Throws if its template cannot be found.</summary>
    public static async Task<T> CreateWindowAsync<T>(IWindowHandler<T> windowHandler, SceneObject? windowsParent = null) where T : AWindowBase
    {
        AssetHandle<Template> template = Game.Current.Assets.Load<Template>(windowHandler.AddresablesPath);
        await Task.WhenAny(template.Task);          // Create checks whether it failed
        return Create(windowHandler, template, windowsParent);
    }

    /// <summary>Opens a window synchronously.</summary>
    public static T CreateWindowImmediate<T>(IWindowHandler<T> windowHandler, SceneObject? windowsParent = null) where T : AWindowBase =>
        Create(windowHandler, Game.Current.Assets.Load<Template>(windowHandler.AddresablesPath), windowsParent);

    /// <summary>Registers a window that is already part of the scene.</summary>
    /// <param name="handler">Handler that identifies the window.</param>
    /// <param name="windowInstance">Window to register.</param>
    /// <param name="isOpened">True: the window counts as active immediately, and not only when it starts to open.</param>
    public static void RegisterExistingWindow<T>(IWindowHandler<T> handler, T windowInstance, bool isOpened) where T : AWindowBase
    {
        ArgumentNullException.ThrowIfNull(handler);
        if (!windowInstance.Exists())
            throw new ArgumentNullException(nameof(windowInstance));
        InitializeWindow(handler, windowInstance, isOpened);
    }

    /// <summary>Loads the templates of windows and keeps them until the next scene change.</summary>
    public static async Task PreloadWindowsAsync(params IWindowHandler[] windowHandlers)
    {
        AssetHandle<Template>[] templates = [.. windowHandlers.Select(handler => Game.Current.Assets.Load<Template>(handler.AddresablesPath))];
        s_preloadedOperations.AddRange(templates);
        try
        {
            await Task.WhenAll(templates.Select(template => template.Task));
        }
        catch (Exception exception)
        {
            Log.Error("Preloading windows", exception);
        }
    }

    private static T Create<T>(IWindowHandler<T> handler, AssetHandle<Template> template, SceneObject? parent, Action<T>? initializator = null) where T : AWindowBase
    {
        SceneObject? copy = template.Result is { } found ? InstantiateMethod(found, parent.Exists() ? parent : WindowsParent) : null;
        if (copy?.Get<T>() is not { } window)
        {
            copy?.Destroy();
            template.Release();
            throw new WindowNotFoundException(handler.AddresablesPath);
        }
        s_pendingWindows.Add(copy.InstanceId);
        InitializeWindow(handler, window, isOpened: true);
        Log.Guard($"Setting up {handler.AddresablesPath}", () => initializator?.Invoke(window));
        window.Closed += _ => template.Release();
        return window;
    }

    private static void InitializeWindow(IWindowHandler handler, AWindowBase window, bool isOpened)
    {
        WindowValidator.ValidateWindow(window);
        window.EventsAdapter = s_hooks;
        window.SortingOrder.RecalculateCurrentOrders();
        PutOnTop(window);
        FitIntoParent(window.Canvas);
        window.Handler = handler;
        if (window is IAutoOpenedWindow autoOpened)
            autoOpened.AllowFadeWhenLoading = true;
        window.RaycastBlocker.ActivationStack.ForceRestoreAndDeactivate();
        if (isOpened)
            Activate(window);
    }

    private static void Activate(IWindow window)
    {
        if (!s_activeWindows.Contains(window))
            s_activeWindows.Add(window);
        UtilityDebug.RaiseActiveWindowsChanged();
    }

    private static void PutOnTop(IWindow window)
    {
        window.Canvas.SortingLayer = SortingLayer;
        window.Canvas.OverridesSorting = true;
        window.SortingOrder.LowerSortingOrder = s_sortingStack.Topmost is { } below ? below.SortingOrder.UpperSortingOrder + SortingOrderSpacing : MinSortingOrder;
    }

    /// <summary>Scales a window inside another interface element to cover that element.</summary>
    private static void FitIntoParent(Canvas canvas)
    {
        if (canvas.Object.Parent?.Get<Area>() is not { } parent)
            return;
        Area area = canvas.Object.Get<Area>()!;
        area.AnchorMin = area.AnchorMax = new Vector2(0.5f);
        area.SizeDelta = new Vector2(1920, 1200);
        Vector2 room = parent.Size, size = area.Size;
        float scale = room.X < room.Y ? room.X / size.X : room.Y / size.Y;
        area.Transform.LocalScale *= scale;
        area.SizeDelta += (room - (size * scale)) / scale;
    }

    /// <param name="address">Address without a matching window.</param>
    public sealed class WindowNotFoundException(string address) : Exception(address);
}
