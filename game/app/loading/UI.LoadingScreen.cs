using Orvane.Core;

namespace Orvane.UI;

/// <summary>The picture over everything while scenes change and long work runs.</summary>
public sealed class LoadingScreen : Component, ILoadingScreen, ISplashScreen
{
    public required Group Visibility { get; init; }
    public required SceneObject Indicator { get; init; }
    public required SceneObject SplashScreenHolder { get; init; }
    public required IScreenFader Fader { get; init; }

    private readonly List<Task> _tasks = [];
    private readonly List<Routine> _routines = [];
    private readonly Queue<Func<Task>> _taskCreators = [];
    private readonly Queue<IEnumerator<Wait>> _queuedRoutines = [];
    private readonly List<(Template Template, SceneObject Instance)> _splashScreens = [];

    public event Action<ILoadingScreen>? Begins;
    public event Action<ILoadingScreen>? Completed;
    public event Action<ILoadingScreen>? FullFaded;
    public event Action<ILoadingScreen>? FullHided;

    public ActivationStack VisibilityHider { get; } = new();
    public ActivationStack IndicatorHider { get; } = new();
    public bool IsInProcess { get; private set; }
    public bool IsFullFaded { get; private set; }
    public bool IsFullHided { get; private set; }

    public void Observ(Task task)
    {
        if (task.IsCompleted)
        {
            LogFailure(task);
            return;
        }
        _tasks.Add(task);
        Show();
    }

    public void Queque(Func<Task> taskCreator)
    {
        _taskCreators.Enqueue(taskCreator);
        Show();
    }

    public void Queque(IEnumerator<Wait> routine)
    {
        _queuedRoutines.Enqueue(routine);
        Show();
    }

    public SceneObject SetSplashScreen(Template template)
    {
        foreach (SceneObject child in SplashScreenHolder.Children)
            child.SetActive(false);
        SceneObject instance = template.Instantiate(SplashScreenHolder);
        _splashScreens.Add((template, instance));
        return instance;
    }

    public void RemoveSplashScreen(Template template)
    {
        int index = _splashScreens.FindLastIndex(splash => splash.Template.Equals(template));
        if (index < 0)
            return;
        SceneObject instance = _splashScreens[index].Instance;
        _splashScreens.RemoveAt(index);
        instance.Destroy();
        instance.SetParent(null);
        if (_splashScreens.Count > 0)
            _splashScreens[^1].Instance.SetActive(true);
        else
            foreach (SceneObject child in SplashScreenHolder.Children)
                child.SetActive(true);
    }

    protected override void OnCreated()
    {
        Fader.Initialize();
        IndicatorHider.StateChanged += isHidden => Indicator.SetActive(!isHidden);
        IndicatorHider.Activate(InstanceId);
        VisibilityHider.StateChanged += isHidden => Visibility.Alpha = isHidden ? 0 : 1;
        Object.SetActive(false);
    }

    private void Show()
    {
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
        do
        {
            StartQueued();
            if (!IsDone)
                yield return Wait.NextFrame;
        }
        while (!IsDone || _taskCreators.Count + _queuedRoutines.Count > 0);

        _tasks.ForEach(LogFailure);
        _tasks.Clear();
        _routines.Clear();
        Hide();
    }

    private bool IsDone => _tasks.TrueForAll(task => task.IsCompleted) && _routines.TrueForAll(routine => routine.IsDone);

    private void StartQueued()
    {
        while (_taskCreators.TryDequeue(out Func<Task>? create))
        {
            try
            {
                _tasks.Add(create());
            }
            catch (Exception exception)
            {
                Game.Current.Log.Error("Work behind the loading screen", exception);
            }
        }
        while (_queuedRoutines.TryDequeue(out IEnumerator<Wait>? routine))
            _routines.Add(StartRoutine(routine));
    }

    private static void LogFailure(Task task)
    {
        if (task.Exception is { } exception)
            Game.Current.Log.Error("Work behind the loading screen", exception);
    }
}
