/*
 * Changes scenes in two stages. RunAsync looks up the scene, raises the first event, pauses the
 * game and hands the Load routine to the loading screen, which runs it once the game is covered.
 * Load raises the remaining events in order and completes a TaskCompletionSource, so the caller's
 * task ends only after the change or its cancellation. IsLoading turns away other requests in the
 * meantime, and _lastArgs keeps the request that ReloadSceneAsync repeats.
 */
namespace Orvane.SceneManagemant;

public sealed class SceneLoader : ISceneLoader
{
    /// <summary>
    /// Key of this loader's own pause: Pause and TryUnpause must get the same value.
    /// </summary>
    private readonly int _id = Guid.NewGuid().GetHashCode();
    private readonly Scenes _scenes;
    private readonly AssetLibrary _assets;
    private readonly ILoadingScreen _loadingScreen;
    private readonly Log _log;
    /// <summary>
    /// Keyed by service type, so a second registration of the same type replaces the first instead
    /// of binding it twice.
    /// </summary>
    private readonly OrderedDictionary<Type, Action<Container>> _extraBindingsKeys = [];
    private SceneLoadingArgs? _lastArgs;

    public SceneLoader(Scenes scenes, AssetLibrary assets, ILoadingScreen loadingScreen, Log log)
    {
        _scenes = scenes;
        _assets = assets;
        _loadingScreen = loadingScreen;
        _log = log;
        // Makes ReloadSceneAsync work before the first scene change: it then reloads the program's first scene.
        scenes.ActiveChanged += scene => _lastArgs ??= new SceneLoadingArgs("", scene.Name, null);
    }

    public event Action<SceneLoadingArgs>? SceneLoadingRequested;
    public event Action<SceneLoadingArgs>? SceneLoading;
    public event Action<SceneLoadingArgs>? SceneLoaded;
    public event Action<SceneLoadingArgs>? SceneLoadedAndActivated;

    public bool IsLoading { get; private set; }

    public ISceneLoader AddBindingsToNextScene<T>(Func<T> rebindInstance) where T : class
    {
        _extraBindingsKeys[typeof(T)] = container => container.Bind(rebindInstance());
        return this;
    }

    public async Task LoadSceneAsync(string sceneMane, Action<Container>? extraBindings = null)
    {
        // A handler may cancel one request and make another. Waiting ensures that the loader is free for the second one.
        await Task.Yield();
        if (IsLoading)
            return;
        // The caller's bindings run first, then the registered ones in order. A request that was
        // turned away above leaves them registered for the next one.
        foreach (Action<Container> binding in _extraBindingsKeys.Values)
            extraBindings += binding;
        _extraBindingsKeys.Clear();
        await RunAsync(new SceneLoadingArgs(_scenes.Active.Name, sceneMane, extraBindings), isPrepared: false);
    }

    public async Task LoadSceneAsync(SceneLoadingArgs args)
    {
        await Task.Yield();
        if (!IsLoading)
            await RunAsync(args, isPrepared: true);
    }

    public Task ReloadSceneAsync() => LoadSceneAsync(_lastArgs!.ToScene, _lastArgs.LastExtraBindings);

    private async Task RunAsync(SceneLoadingArgs args, bool isPrepared)
    {
        // Throws before anything has changed, so that the player can continue in the current scene.
        SceneTemplate scene = Find(args.ToScene);

        // Set before the event, so the loader counts as busy while handlers run. Both early exits
        // below must reset it, otherwise later requests would be ignored.
        IsLoading = true;
        try
        {
            SceneLoadingRequested?.Invoke(args);
        }
        catch
        {
            IsLoading = false;
            throw;
        }
        if (args.Cancelled)
        {
            IsLoading = false;
            return;
        }
        if (isPrepared)
            _lastArgs = args;

        PauseStack.Pause(_id);
        var completion = new TaskCompletionSource();
        _loadingScreen.Queque(Load(scene, args, completion));
        await completion.Task;
    }

    private SceneTemplate Find(string name)
    {
        AssetHandle<SceneTemplate> handle = _assets.Load<SceneTemplate>(name);
        SceneTemplate? scene = handle.Result;
        handle.Release();
        // Task.Exception is an AggregateException, so its inner exception carries the actual
        // reason of a failed load.
        return scene ?? throw new KeyNotFoundException($"There is no scene \"{name}\".", handle.Task.Exception?.InnerException);
    }

    private IEnumerator<Wait> Load(SceneTemplate scene, SceneLoadingArgs args, TaskCompletionSource completion)
    {
        _log.Raise(nameof(SceneLoading), SceneLoading, args);
        // Cancelling here must undo what RunAsync did: free the loader, release its pause and
        // complete the task, or the caller would wait forever.
        if (args.Cancelled)
        {
            IsLoading = false;
            PauseStack.TryUnpause(_id);
            completion.SetResult();
            yield break;
        }

        _lastArgs = args;
        SceneLoad load = _scenes.Load(scene, args.LastExtraBindings);
        // Holds the new scene back until its progress reaches 0.9. IsDone is awaited only after
        // activation has been allowed.
        load.MayActivate = false;
        while (load.Progress < 0.9f)
            yield return Wait.NextFrame;
        load.MayActivate = true;
        while (!load.IsDone)
            yield return Wait.NextFrame;

        // Cleared before the events, so that their handlers can request the next scene change.
        IsLoading = false;
        _log.Raise(nameof(SceneLoaded), SceneLoaded, args);
        _log.Guard("Ending all pauses", PauseStack.ForceRestoreAndUnpause);
        _log.Raise(nameof(SceneLoadedAndActivated), SceneLoadedAndActivated, args);
        completion.SetResult();
    }
}
