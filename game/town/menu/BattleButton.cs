/// <summary>Button that starts the next battle.</summary>
public sealed class BattleButton : Component
{
    public required AudioEvent clickSFX { get; init; }

    private ISceneLoader _sceneLoader = null!;
    private ILoadingScreen _loadingScreen = null!;
    private Voice? _source;

    [Inject] private void Construct(ISceneLoader sceneLoader, ILoadingScreen loadingScreen) => (_sceneLoader, _loadingScreen) = (sceneLoader, loadingScreen);

    /// <summary>Shows the loading screen and loads the battle after the click sound.</summary>
    public void Play() => _loadingScreen.Queque(LoadBattle());

    protected override void OnCreated() => Object.Get<Button>()!.Clicked += () =>
    {
        _source = clickSFX.Play();
        Play();
    };

    /// <summary>Waits for the end of the click sound, which a scene change would stop.</summary>
    private IEnumerator<Wait> LoadBattle()
    {
        do
            yield return Wait.NextFrame;
        while (_source is { IsPlaying: true });
        _sceneLoader.LoadSceneAsync(SceneNames.Battle).Forget();
    }
}
