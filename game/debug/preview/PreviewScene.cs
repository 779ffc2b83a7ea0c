/// <summary>Adds a way from the model preview back to the town.</summary>
public sealed class PreviewScene : Component
{
    private ISceneLoader _sceneLoader = null!;

    [Inject] private void Construct(ISceneLoader sceneLoader) => _sceneLoader = sceneLoader;

    public void BackToMenu() => _sceneLoader.LoadSceneAsync(SceneNames.Menu).Forget();
}
