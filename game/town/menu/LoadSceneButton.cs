/// <summary>Button that loads a scene.</summary>
public sealed class LoadSceneButton : Component
{
    private const float Delay = 0.5f;

    /// <summary>Name of the scene.</summary>
    public required string _scene { get; init; }

    private ISceneLoader _sceneLoader = null!;
    private ILoadingScreen _loadingScreen = null!;

    [Inject] private void Construct(ISceneLoader sceneLoader, ILoadingScreen loadingScreen) => (_sceneLoader, _loadingScreen) = (sceneLoader, loadingScreen);

    public void Play() => _loadingScreen.Queque(Load());

    protected override void OnCreated() => Object.Get<Button>()!.Clicked += Play;

    private IEnumerator<Wait> Load()
    {
        yield return Wait.Seconds(Delay);
        _sceneLoader.LoadSceneAsync(_scene).Forget();
    }
}
