/// <summary>Writes analytics events to a file if the player has allowed it. Events are queued until the consent is known.</summary>
public sealed class AnalyticsSender : BackendComponent
{
    private static readonly Queue<CachedEvent> CachedEvents = [];

    /// <summary>Null until the services are initialised.</summary>
    private static EventFile? s_file;

    static AnalyticsSender() => Statics.ResetWith(() =>
    {
        CachedEvents.Clear();
        (s_file, OnFetchCompleted) = (null, null);
    });

    /// <summary>Raised when the remote configuration has been fetched.</summary>
    public static event Action? OnFetchCompleted;

    public static void SendEvent(string name, params EventParameter[] parameters) => SendBackendEvent(name, parameters);

    public static void SendEvent(string name, string paramName, string paramValue) => SendBackendEvent(name, [new EventParameter(paramName, paramValue)]);

    public static void SendEvent(string name, string paramName, long paramValue) => SendBackendEvent(name, [new EventParameter(paramName, paramValue)]);

    public static void SendEvent(string name, string paramName, double paramValue) => SendBackendEvent(name, [new EventParameter(paramName, paramValue)]);

    /// <summary>Sends an event only once per computer.</summary>
    public static void SendEventOnce(string name, params EventParameter[] parameters)
    {
        if (IsFirstTime(name))
            SendEvent(name, parameters);
    }

    /// <summary>Returns true at the first call for each key, including earlier runs of the program.</summary>
    public static bool IsFirstTime(string key)
    {
        Preferences preferences = Game.Current.Preferences;
        if (preferences.GetInt(key) != 0)
            return false;
        preferences.SetInt(key, 1);
        return true;
    }

    /// <remarks>A change of the consent takes effect at the next start.</remarks>
    public override void DependencyFixingCompleted(int status)
    {
        Game game = Game.Current;
        if (status != BackendComponents.Available)
        {
            game.Log.Warning($"Analytics initialization failed.  DependencyStatus: {status}");
            return;
        }
        bool isAllowed = Status_Scene.Inst.GetAcces_AnalyticsGDPR();
        s_file = new EventFile(game.Preferences.Folder, game.Clock, game.Log) { IsEnabled = isAllowed };
        game.Log.Info($"Analytics initialized and enabled. Gdpr allowed: {isAllowed}");
        while (CachedEvents.TryDequeue(out CachedEvent cached))
            s_file.Write(cached.Name, cached.Parameters);
    }

    public override void FetchCompleteHandle(bool isSuccess)
    {
        if (isSuccess)
            Game.Current.Log.Raise(nameof(OnFetchCompleted), OnFetchCompleted);
    }

    private static void SendBackendEvent(string name, EventParameter[] parameters)
    {
        if (s_file is null)
            CachedEvents.Enqueue(new CachedEvent(name, parameters));
        else
            s_file.Write(name, parameters);
    }

    private readonly record struct CachedEvent(string Name, EventParameter[] Parameters);
}
