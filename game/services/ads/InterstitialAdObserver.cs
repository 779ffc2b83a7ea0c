/// <summary>Shows a clip between a battle and the town, if one is ready.</summary>
public sealed class InterstitialAdObserver
{
    private readonly int[] _skipInterAdAfterLevels = [1, 2, 3, 5];
    private readonly ISceneLoader _sceneLoader;
    private int _enteredLevel = -1;
    private SceneLoadingArgs? _resumedRequest;

    public InterstitialAdObserver(ISceneLoader sceneLoader)
    {
        _sceneLoader = sceneLoader;
        sceneLoader.SceneLoadingRequested += SceneLoadingRequested;
    }

    public void SceneLoadingRequested(SceneLoadingArgs args)
    {
        if (args.ToScene == SceneNames.Battle && ProgressManager.Instance.Exists())
            _enteredLevel = ProgressManager.Instance.GetCurrentWave();
        if (args is not { FromScene: SceneNames.Battle, ToScene: SceneNames.Menu } || args == _resumedRequest
            || AdManager.Instance is not { } ads || !ads.IsInterstitialAdReady() || _skipInterAdAfterLevels.Contains(_enteredLevel))
            return;
        args.Cancelled = true;
        ShowInterstitial(ads, args).Forget();
    }

    /// <summary>Loads the town afterwards, even if the clip fails.</summary>
    private async Task ShowInterstitial(AdManager ads, SceneLoadingArgs args)
    {
        try
        {
            await _sceneLoader.LoadSceneAsync(SceneNames.Empty);
            await Task.Yield();
            var closed = new TaskCompletionSource();
            if (ads.TryShowInterstitialAd(closed.SetResult))
                await closed.Task;
        }
        catch (Exception exception)
        {
            Game.Current.Log.Warning($"The clip between battle and town: {exception}");
        }
        args.Cancelled = false;
        _resumedRequest = args;
        await _sceneLoader.LoadSceneAsync(args);
        Game.Current.Log.Info("Interstitial ad closed. Target scene loaded");
    }
}
