/// <summary>Creates enemies on request in a battle without waves.</summary>
/// <typeparam name="T">The class that derives from this.</typeparam>
public abstract class TestSpawner<T> : SceneSingleton<T> where T : TestSpawner<T>
{
    /// <summary>Template of a flat box with a size of 1 × 1.</summary>
    public required Template spawnBoxPrefab { get; init; }

    /// <summary>Template of a button with a label.</summary>
    public required Template spawnButtonPrefab { get; init; }

    private ISceneLoader _sceneLoader = null!;

    protected SpawnBox[] spawnBoxes { get; private set; } = [];
    protected MainBuilding? mainBuilding { get; private set; }

    /// <summary>Name of the scene with this spawner.</summary>
    protected abstract string SceneName { get; }

    [Inject] private void Construct(ISceneLoader sceneLoader) => _sceneLoader = sceneLoader;

    /// <summary>Returns to the town.</summary>
    public void Restart()
    {
        FragmentPool.Instance!.DeactivateFragments();
        _sceneLoader.LoadSceneAsync(SceneNames.Menu).Forget(this);
    }

    /// <summary>Reloads the scene.</summary>
    public void RestartButton() => _sceneLoader.LoadSceneAsync(SceneName).Forget(this);

    /// <summary>Creates an enemy at the left or the lower edge of the field.</summary>
    public void SpawnEnemy(EnemyData enemyData)
    {
        if (!mainBuilding.Exists())
            return;
        Vector3 point = spawnBoxes[Game.Current.Random.Range(1, spawnBoxes.Length)].RandomPoint();
        EnemySpawner.Send(enemyData, point, point, mainBuilding.Position).SetSpeedType(true);
    }

    protected override void OnFirstFrame()
    {
        SettingsManager.SpawnChosenMap();
        BuildPanels();
        StartRoutine(StartGame());
    }

    protected abstract void BuildPanels();

    protected virtual IEnumerator<Wait> StartGame()
    {
        yield return Wait.PhysicsStep;
        spawnBoxes = SpawnBox.CreateAll(spawnBoxPrefab);
        spawnBoxPrefab.Instantiate(ScreenManager.Instance!.LeftMid() - new Vector3(10, 0, 0), Quaternion.Identity).Name = "SpecialSpawnMid";
        mainBuilding = MainBuilding.Instance;
    }

    protected static void AddButton(Template template, SceneObject parent, string text, Action action)
    {
        SceneObject button = template.Instantiate(parent);
        button.GetInChildren<Label>(withInactive: true)!.Text = text;
        button.Get<Button>()!.Clicked += action;
    }
}
