/// <summary>Fetches the remote configuration at the start, and informs its child components.</summary>
public sealed class BackendComponents : Manager
{
    /// <summary>Status of <see cref="CheckDependencies"/> if all dependencies are available.</summary>
    public const int Available = 0;

    /// <summary>Max seconds of game time for the first fetch.</summary>
    private const float TimeoutTime = 15;

    private static BackendComponents? _instance;

    /// <summary>Returns the status of the services' dependencies. The default has no dependencies.</summary>
    public Func<Task<int>> CheckDependencies { get; init; } = () => Task.FromResult(Available);

    /// <summary>Returns the remote configuration.</summary>
    public Func<Task<IReadOnlyDictionary<string, string>>> Fetch { get; init; } = () => Task.FromResult(ServicesFile.Read());

    private IReadOnlyList<BackendComponent> _components = [];
    private Routine? _timeoutRoutine;

    static BackendComponents() => Statics.ResetWith(() => (_instance, RemoteConfig, IsBackendAvailable) = (null, null, false));

    /// <summary>Null until the dependencies have been checked.</summary>
    public static RemoteConfig? RemoteConfig { get; private set; }

    /// <summary>True if the last fetch succeeded.</summary>
    public static bool IsBackendAvailable { get; private set; }

    /// <summary>Fetches the remote configuration again, without a time limit.</summary>
    public static void FetchDataManually() => _instance?.FetchData().Forget(_instance);

    protected override void InitManager()
    {
        _instance = this;
        _components = Object.AllInChildren<BackendComponent>();
        StartServices().Forget(this);
    }

    private async Task StartServices()
    {
        int status = await CheckDependencies();
        foreach (BackendComponent component in _components)
            Game.Current.Log.Guard(component.Path, () => component.DependencyFixingCompleted(status));
        if (status != Available)
        {
            FetchComplete(false);
            return;
        }
        RemoteConfig = new RemoteConfig(Game.Current.Preferences);
        StartTimeoutTimer();
        await FetchData();
    }

    private async Task FetchData()
    {
        bool isSuccess = false;
        try
        {
            RemoteConfig!.Activate(await Fetch());
            isSuccess = true;
        }
        catch (Exception exception)
        {
            Game.Current.Log.Warning($"The remote configuration cannot be fetched: {exception.Message}");
        }
        StopTimeoutRoutine();
        FetchComplete(isSuccess);
    }

    /// <summary>Reports a failure if the fetch takes too long. A late result is still used.</summary>
    private void StartTimeoutTimer() => _timeoutRoutine = this.Invoke(TimeoutTime, () => FetchComplete(false));

    private void StopTimeoutRoutine() => _timeoutRoutine?.Stop();

    private void FetchComplete(bool isSuccess)
    {
        IsBackendAvailable = isSuccess;
        foreach (BackendComponent component in _components)
            component.FetchCompleteHandle(isSuccess);
    }
}
