/*
 * Runs one cycle for all work handed in: Observ and Queque store it and call Show, which fades in
 * and then starts WaitForWork. That routine starts the queued work, polls until nothing is left
 * and calls Hide. Tasks given to Observ already run during the fade-in, whereas queued work starts
 * only under full cover. IsInProcess makes work that arrives during a cycle join it. Splash
 * screens are managed separately, as a stack inside their holder.
 */
namespace Orvane.UI;

/// <summary>Screen that covers the game during scene changes and long work.</summary>
public sealed class LoadingScreen : Component, ILoadingScreen, ISplashScreen
{
    public required Group Visibility { get; init; }
    public required SceneObject Indicator { get; init; }
    public required SceneObject SplashScreenHolder { get; init; }
    public required IScreenFader Fader { get; init; }

    private readonly List<(Task Task, string? Name)> _tasks = [];
    private readonly List<Routine> _routines = [];
    private readonly Queue<(Func<Task> Create, string? Name)> _taskCreators = [];
    private readonly Queue<IEnumerator<Wait>> _queuedRoutines = [];
    private readonly List<SceneObject> _splashScreens = [];                             // only the last one is visible
    private readonly Dictionary<Template, SceneObject> _splashScreensInstances = [];

    public event Action<ILoadingScreen>? Begins;
    public event Action<ILoadingScreen>? Completed;
    public event Action<ILoadingScreen>? FullFaded;
    public event Action<ILoadingScreen>? FullHided;

    public ActivationStack VisibilityHider { get; } = new();
    public ActivationStack IndicatorHider { get; } = new();
    public bool IsInProcess { get; private set; }
    public bool IsFullFaded { get; private set; }
    public bool IsFullHided { get; private set; }

    public void Observ(Task task, string? name = null)
    {
        // Finished work needs no screen, but its failure must still reach the log.
        if (task.IsCompleted)
        {
            LogFailure(task, name);
            return;
        }
        _tasks.Add((task, name));
        Show();
    }

    public void Observ(SceneLoad operation, string? name = null)
    {
        if (!operation.IsDone)
            Queque(() => operation, name);
    }

    public void Queque(Func<Task> taskCreator, string? name = null)
    {
        _taskCreators.Enqueue((taskCreator, name));
        Show();
    }

    public void Queque(Func<SceneLoad> operationCreator, string? name = null)
    {
        // Run is an iterator, so operationCreator is not called here but when StartQueued starts
        // the routine, after the fade-in.
        Queque(Run(), name);

        IEnumerator<Wait> Run()
        {
            SceneLoad operation = operationCreator();
            while (!operation.IsDone)
                yield return Wait.NextFrame;
        }
    }

    public void Queque(IEnumerator<Wait> routine, string? name = null)
    {
        _queuedRoutines.Enqueue(routine);
        Show();
    }

    public SceneObject SetSplashScreen(Template template)
    {
        // Hides all children of the holder, including those that were not added by this method.
        // They return when the last splash screen is removed.
        foreach (SceneObject child in SplashScreenHolder.Children)
            child.SetActive(false);
        SceneObject instance = template.Instantiate(SplashScreenHolder);
        _splashScreens.Add(instance);
        _splashScreensInstances[template] = instance;
        return instance;
    }

    public void RemoveSplashScreen(Template template)
    {
        if (!_splashScreensInstances.Remove(template, out SceneObject? instance))
            return;
        _splashScreens.Remove(instance);
        instance.Destroy();
        // Detached at once, so that the loop over the holder's children below can't activate the
        // removed instance again.
        instance.SetParent(null);
        if (_splashScreens.Count > 0)
            _splashScreens[^1].SetActive(true);
        else
            foreach (SceneObject child in SplashScreenHolder.Children)
                child.SetActive(true);
    }

    protected override void OnCreated()
    {
        Fader.Initialize();
        IndicatorHider.StateChanged += isHidden => Indicator.SetActive(!isHidden);
        // The indicator starts hidden under this object's own key. Show releases the key after the
        // fade-in and Hide takes it again, so other users of the stack can keep the indicator
        // hidden independently.
        IndicatorHider.Activate(InstanceId);
        VisibilityHider.StateChanged += isHidden => Visibility.Alpha = isHidden ? 0 : 1;
        Object.SetActive(false);
    }

    private void Show()
    {
        // During a cycle the work only needs to be stored, because WaitForWork checks the lists
        // and queues again before it ends.
        if (IsInProcess)
            return;
        IsInProcess = true;
        IsFullHided = false;
        Object.SetActive(true);
        Fader.Show().Then(() =>
        {
            IsFullFaded = true;
            FullFaded?.Invoke(this);
            IndicatorHider.TryDeactivate(InstanceId);
            StartRoutine(WaitForWork());
        });
        Begins?.Invoke(this);
    }

    private void Hide()
    {
        // Cleared before the fade-out and Completed, so work that arrives from then on starts a
        // new cycle. Otherwise it would be stored with no routine left to run it.
        IsInProcess = IsFullFaded = false;
        IndicatorHider.Activate(InstanceId);
        Fader.Hide().Then(() =>
        {
            Object.SetActive(false);
            IsFullHided = true;
            FullHided?.Invoke(this);
        });
        Completed?.Invoke(this);
    }

    private IEnumerator<Wait> WaitForWork()
    {
        // Work may queue more work, so the queues are checked again after everything has finished.
        // If a creator returns a completed task but has queued a routine, IsDone is true with one
        // entry waiting, and the loop repeats without losing a frame.
        do
        {
            StartQueued();
            if (!IsDone)
                yield return Wait.NextFrame;
        }
        while (!IsDone || _taskCreators.Count + _queuedRoutines.Count > 0);

        // Failures are logged only now, when all tasks have completed. One failed task therefore
        // doesn't keep the screen from waiting for the others.
        foreach ((Task task, string? name) in _tasks)
            LogFailure(task, name);
        _tasks.Clear();
        _routines.Clear();
        Hide();
    }

    /// <summary>
    /// Failed and cancelled tasks count as completed too, so they can't hold the screen. Empty
    /// lists give true.
    /// </summary>
    private bool IsDone => _tasks.TrueForAll(work => work.Task.IsCompleted) && _routines.TrueForAll(routine => routine.IsDone);

    private void StartQueued()
    {
        while (_taskCreators.TryDequeue(out (Func<Task> Create, string? Name) work))
        {
            // A creator can throw before it returns a task. Catching that here lets the remaining
            // work start and the cycle reach Hide.
            try
            {
                _tasks.Add((work.Create(), work.Name));
            }
            catch (Exception exception)
            {
                LogError(exception, work.Name);
            }
        }
        while (_queuedRoutines.TryDequeue(out IEnumerator<Wait>? routine))
            _routines.Add(StartRoutine(routine));
    }

    private static void LogFailure(Task task, string? name)
    {
        // Exception is null for tasks that succeeded or were cancelled, so only faulted ones are
        // logged.
        if (task.Exception is { } exception)
            LogError(exception, name);
    }

    private static void LogError(Exception exception, string? name) => Game.Current.Log.Error(name ?? "Work behind the loading screen", exception);
}
