/// <summary>Controls the worlds scene, where the player selects a planet and opens its map.</summary>
public sealed class ConquerWorlds : Component
{
    private const float CoveredTime = 0.5f;

    public required IReadOnlyList<PlanetView> Planets { get; init; }

    /// <summary>Background behind the planets. A click on it ends the selection.</summary>
    public required PointerClickHandler Deselector { get; init; }

    private ISceneLoader _sceneLoader = null!;
    private ILoadingScreen _loadingScreen = null!;

    [Inject] private void Construct(ISceneLoader sceneLoader, ILoadingScreen loadingScreen) => (_sceneLoader, _loadingScreen) = (sceneLoader, loadingScreen);

    protected override void OnCreated()
    {
        foreach (PlanetView planet in Planets)
            planet.Clicked += OnClicked;
        Deselector.Clicked += _ => Select(null);
        _loadingScreen.Observ(Game.Current.Clock.WaitReal(CoveredTime));
    }

    private void OnClicked(PlanetView planet)
    {
        if (_loadingScreen.IsInProcess)
            return;
        if (planet.IsSelected)
            _loadingScreen.Queque(Travel(planet));
        else
            Select(planet);
    }

    private void Select(PlanetView? selected)
    {
        foreach (PlanetView planet in Planets)
        {
            if (planet.IsSelected != (planet == selected))
                planet.IsSelected = planet == selected;
        }
    }

    private IEnumerator<Wait> Travel(PlanetView planet)
    {
        yield return Wait.Seconds(planet.PunchDuration);
        _sceneLoader.LoadSceneAsync(planet.SceneName).Forget();
    }
}
