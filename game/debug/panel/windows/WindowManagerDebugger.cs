using Orvane.IngameDebug;

namespace UIWindowManager.IngameDebug;

/// <summary>Shows developers all open and waiting windows.</summary>
public sealed class WindowManagerDebugger : Component
{
    private const string Title = "title";
    private const float TimerDuration = 1;

    public required SceneObject ActiveWindows { get; init; }
    public required SceneObject CurrentQueue { get; init; }
    public required SceneObject Schedule { get; init; }
    public required WindowHandlerPresenter TopmostWindow { get; init; }
    public required Label Motions { get; init; }

    private bool _activeCollectionChanged = true, _currentQueueChanged = true, _scheduleChanged = true;
    private float _timer;

    /// <summary>Panel at the right edge of the screen, above all windows.</summary>
    public static Template Panel => Template.Of("window-debugger", o =>
    {
        o.SurvivesSceneChanges = true;
        o.Add(new Canvas { SortingLayer = "UI", SortingOrder = 2000 });
        Image plate = o.Panel(Theme.Panel).Tall(Side.Right, 24, 700, 24, 24);
        plate.Object.Add(new RuntimeDebugElement());
        Stack lists = plate.Column().Fill(24, 12, 24, 24);
        o.Add(new WindowManagerDebugger
        {
            TopmostWindow = WindowHandlerPresenter.Build(AddList(lists, "Topmost").Group()),
            Motions = AddList(lists, "In motion").Label("", Theme.Strong).Sized(height: 32),
            ActiveWindows = AddList(lists, "Active"),
            CurrentQueue = AddList(lists, "Queue"),
            Schedule = AddList(lists, "Schedule"),
        });
    });

    protected override void OnCreated()
    {
        Action active = () => _activeCollectionChanged = true, queue = () => _currentQueueChanged = true, schedule = () => _scheduleChanged = true;
        WindowManager.UtilityDebug.ActiveWindowsChanged += active;
        WindowManager.UtilityDebug.CurrentQueueChanged += queue;
        WindowManager.UtilityDebug.ScheduleChanged += schedule;
        UntilRemoved(() =>
        {
            WindowManager.UtilityDebug.ActiveWindowsChanged -= active;
            WindowManager.UtilityDebug.CurrentQueueChanged -= queue;
            WindowManager.UtilityDebug.ScheduleChanged -= schedule;
        });
    }

    /// <summary>Updates each list at most once per frame.</summary>
    protected override void OnLateUpdate()
    {
        if (_activeCollectionChanged)
            Present(ActiveWindows, WindowManager.UtilityDebug.ActiveWindows.Select(window => window.Handler));
        if (_currentQueueChanged)
            Present(CurrentQueue, WindowManager.UtilityDebug.CurrentQueue.Handlers.Select(entry => entry.Handler));
        if (_scheduleChanged)
            PresentSchedule();

        _timer += Clock.RealDelta;
        if (_activeCollectionChanged || _timer >= TimerDuration)
        {
            _timer = 0;
            TopmostWindow.Present(WindowManager.Utility.TopmostWindow?.Handler);
            Motions.Set(WindowManager.UtilityDebug.WindowsInMotionCount);
        }
        _activeCollectionChanged = _currentQueueChanged = _scheduleChanged = false;
    }

    private static SceneObject AddList(Stack lists, string name)
    {
        Stack list = lists.Column(6).Fitted();
        list.Caption(name).Named(Title);
        return list.Object;
    }

    private static void Present(SceneObject list, IEnumerable<IWindowHandler?> handlers)
    {
        Clear(list);
        foreach (IWindowHandler? handler in handlers)
            AddRow(WindowHandlerPresenter.Row, list).Get<WindowHandlerPresenter>()!.Present(handler);
    }

    private void PresentSchedule()
    {
        Clear(Schedule);
        foreach ((SceneType scene, IWindowsQueue queue) in WindowManager.UtilityDebug.Schedule)
        {
            foreach (IQueuedWindowHandler entry in queue.Handlers)
                AddRow(SheduledWindowHandlerPresenter.Row, Schedule).Get<SheduledWindowHandlerPresenter>()!.Present(scene, entry.Handler);
        }
    }

    private static SceneObject AddRow(Template row, SceneObject list) => ObjectPools.WithInit(row).WithParent(list, false).GetOrCreate();

    private static void Clear(SceneObject list)
    {
        foreach (SceneObject row in list.Children.Where(child => child.Name != Title).ToArray())
            ObjectPools.Return(row);
    }
}
