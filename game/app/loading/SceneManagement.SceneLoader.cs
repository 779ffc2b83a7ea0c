using Orvane.Core;

namespace Orvane.SceneManagemant;

public sealed class SceneLoader : ISceneLoader
{
    private readonly int _id = Guid.NewGuid().GetHashCode();
    private readonly Scenes _scenes;
    private readonly AssetLibrary _assets;
    private readonly ILoadingScreen _loadingScreen;
    private readonly Log _log;
    private readonly OrderedDictionary<Type, Action<Container>> _extraBindingsKeys = [];
    private SceneLoadingArgs? _lastArgs;

    public SceneLoader(Scenes scenes, AssetLibrary assets, ILoadingScreen loadingScreen, Log log)
    {
        _scenes = scenes;
        _assets = assets;
        _loadingScreen = loadingScreen;
        _log = log;
        // Until the first load through here, "again" means the scene that the program began with.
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
        // A listener may cancel one request and make another: that one then finds the loader free.
        await Task.Yield();
        if (IsLoading)
            return;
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
        // Before anything is disturbed: the player stays where he is, unpaused and with sound.
        if (!_assets.Has(args.ToScene))
            throw new KeyNotFoundException($"There is no scene \"{args.ToScene}\".");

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
        if (isPrepared)
            _lastArgs = args;
        if (args.Cancelled)
        {
            IsLoading = false;
            return;
        }

        PauseStack.Pause(_id);
        var completion = new TaskCompletionSource();
        _loadingScreen.Queque(Load(args, completion));
        await completion.Task;
    }

    private IEnumerator<Wait> Load(SceneLoadingArgs args, TaskCompletionSource completion)
    {
        _log.Raise(nameof(SceneLoading), SceneLoading, args);
        if (args.Cancelled)
        {
            IsLoading = false;
            PauseStack.TryUnpause(_id);
            completion.SetResult();
            yield break;
        }

        _lastArgs = args;
        AssetHandle<SceneTemplate> template = _assets.Load<SceneTemplate>(args.ToScene);
        if (template.Result is null)
        {
            IsLoading = false;
            PauseStack.TryUnpause(_id);
            completion.SetException(template.Task.Exception!.InnerExceptions);
            yield break;
        }

        SceneLoad load = _scenes.Load(template.Result, args.LastExtraBindings);
        load.MayActivate = false;
        while (load.Progress < 0.9f)
            yield return Wait.NextFrame;
        load.MayActivate = true;
        while (!load.IsDone)
            yield return Wait.NextFrame;
        template.Release();

        IsLoading = false;
        _log.Raise(nameof(SceneLoaded), SceneLoaded, args);
        _log.Guard("The end of all pauses", PauseStack.ForceRestoreAndUnpause);
        _log.Raise(nameof(SceneLoadedAndActivated), SceneLoadedAndActivated, args);
        completion.SetResult();
    }
}
