namespace Orvane.Duskmere.Tutorial;

/// <summary>A scripted battle: its enemies come one by one in a fixed order, and one hint stops them until the player has followed it.</summary>
/// <typeparam name="T">The class that derives from this.</typeparam>
public abstract class TutorialBattle<T> : SceneSingleton<T>, ITutotrialScene where T : TutorialBattle<T>
{
    private const float VictoryDelay = 2;

    /// <summary>The player's base, with its main building and gun.</summary>
    public required Template turretSlotsPrefab { get; init; }

    /// <summary>Position of the base relative to the upper right corner of the visible ground.</summary>
    public required Vector3 turretsOffsetFromCorner { get; init; }

    /// <summary>A flat box of 1 × 1.</summary>
    public required Template spawnBoxPrefab { get; init; }

    public required SingleEnemiesWave wave { get; init; }

    public required BattleWarmUp WarmUp { get; init; }

    private ILoadingScreen _loadingScreen = null!;
    private SpawnBox[] _spawnBoxes = [];
    private TutorialPointer? _pointer;
    private int _enemies;               // of the whole wave
    private int _spawned;
    private bool _waveDone;
    private bool _gameWon;
    private bool _hintShown;
    private bool _hintDone;

    public Action? PauseButtonAction { get; set; }
    public Action? ExitButtonAction { get; set; }
    public Action? RestartButtonAction { get; set; }
    public Action? LevelWin { get; set; }
    public Action? LevelLost { get; set; }

    /// <summary>Strength of the enemies as a wave number, independent of the player's progress.</summary>
    protected abstract int Wave { get; }

    /// <summary>Name of the pointer template for the hint.</summary>
    protected abstract string PointerName { get; }

    /// <summary>True once the player has done what the hint asks for, possibly before it was shown.</summary>
    protected abstract bool IsHintFollowed { get; }

    protected MainBuilding mainBuilding { get; private set; } = null!;

    /// <summary>True once the base has landed and the first enemy may appear.</summary>
    protected bool IsStarted { get; private set; }

    /// <summary>True once half of the enemies have appeared.</summary>
    protected bool IsWaveHalfOver => _spawned * 2 >= _enemies;

    [Inject] private void Construct(ILoadingScreen loadingScreen) => _loadingScreen = loadingScreen;

    /// <summary>Wins the battle, as if the last enemy had just died.</summary>
    public void Win() => StartRoutine(Victory());

    public void PauseButton() => PauseButtonAction?.Invoke();

    public void ExitButton() => ExitButtonAction?.Invoke();

    public void RestartButton() => RestartButtonAction?.Invoke();

    /// <summary>Creates an enemy at the left or the lower edge of the field.</summary>
    public virtual Enemy SpawnEnemy(EnemyData enemyData)
    {
        Vector3 point = _spawnBoxes[Game.Current.Random.Range(1, _spawnBoxes.Length)].RandomPoint();
        return EnemySpawner.Send(enemyData, point, point, mainBuilding.Position);
    }

    /// <summary>Returns the seconds before the first enemy. Called before the base is placed.</summary>
    protected abstract float GetStartDelay();

    /// <summary>Puts turrets into the slots. Slots that stay empty cannot be clicked.</summary>
    protected virtual Task SetTurrets(PlayerBase playerBase) => Task.CompletedTask;

    /// <summary>Shows the hint if its conditions are met.</summary>
    /// <returns>False if it is too early.</returns>
    protected abstract bool TryShowHint(TutorialPointer pointer);

    /// <summary>Freezes the battle while the hint is shown.</summary>
    protected virtual void Freeze(bool isFrozen) => EventManager.Instance!.PauseGame(isFrozen);

    /// <summary>Called when the player has followed the hint while it was shown.</summary>
    protected virtual void OnHintFollowed() { }

    protected override void OnBecameInstance()
    {
        ProgressManager progress = ProgressManager.Instance;
        progress.ScriptedWave = Wave;
        UntilRemoved(() => progress.ScriptedWave = 0);
        _loadingScreen.Observ(Initialize());
    }

    protected override void OnShown()
    {
        BattleRules.NoVideoOffer.Activate(InstanceId);
        EventManager.OnDefeat += Defeat;
        PauseStack.PauseChanged += HideInPause;
        UntilHidden(() =>
        {
            BattleRules.NoVideoOffer.TryDeactivate(InstanceId);
            EventManager.OnDefeat -= Defeat;
            PauseStack.PauseChanged -= HideInPause;
        });
    }

    protected override void OnUpdate()
    {
        if (!IsStarted)
            return;
        UpdateHint();
        if (_waveDone && !_gameWon && EnemyManager.Instance!.GetActiveCount() == 0)
            Win();
    }

    protected override void OnRemoved() => wave.ReleaseLoadedPrefabs();

    private async Task Initialize()
    {
        await Task.Yield();                 // until the other objects of the scene exist
        SettingsManager.SpawnChosenMap();
        await wave.LoadEnemiesPrefabs();
        float delay = GetStartDelay();
        var playerBase = PlayerBase.Place(turretSlotsPrefab, turretsOffsetFromCorner);
        mainBuilding = playerBase.MainBuilding;
        await SetTurrets(playerBase);
        playerBase.CloseEmptySlots();
        playerBase.SetExtensions();
        _spawnBoxes = SpawnBox.CreateAll(spawnBoxPrefab);
        await WarmUp.Run(wave.enemies.Select(entry => entry.Enemy.PrefabReference.Prefab));
        if (!this.Exists())
            return;

        AssetHandle<Template> pointer = Game.Current.Assets.Load<Template>(PointerName);
        UntilRemoved(pointer.Release);
        _pointer = (await pointer.Task).Instantiate().Get<TutorialPointer>()!;
        _pointer.Hide();
        HideInPause(PauseStack.IsGamePaused);
        UIManager buttons = UIManager.Instance!;
        buttons.PauseButtonAction += PauseButton;
        buttons.ExitButtonAction += ExitButton;
        buttons.RestartButtonAction = RestartButton;
        StartRoutine(Begin(delay));
    }

    private IEnumerator<Wait> Begin(float delay)
    {
        _enemies = wave.GetEnemiesInWave();
        ResourceManager progress = ResourceManager.Instance!;
        progress.SetCustomDelay(wave.delayBetweenSpawns);
        progress.SetWaveDuration(_enemies);
        yield return Wait.Until(() => !_loadingScreen.IsInProcess);
        yield return Wait.Seconds(delay);
        IsStarted = true;

        foreach (EnemyData enemy in wave.enemies.SelectMany(entry => Enumerable.Repeat(entry.Enemy, entry.Amount)))
        {
            if (_hintShown)
                yield return Wait.Until(() => !_hintShown);
            if (_gameWon || !mainBuilding.Exists())
                yield break;
            SpawnEnemy(enemy);
            _spawned++;
            progress.GroupSpawned();
            yield return Wait.Seconds(wave.delayBetweenSpawns);
        }
        _waveDone = true;
    }

    private void UpdateHint()
    {
        if (_hintDone || _pointer is null)
            return;
        if (_hintShown && IsHintFollowed)
        {
            _hintShown = false;
            _hintDone = true;
            _pointer.Hide();
            Freeze(false);
            OnHintFollowed();
        }
        else if (!_hintShown && !IsHintFollowed && TryShowHint(_pointer))
        {
            _hintShown = true;
            Freeze(true);
        }
    }

    private IEnumerator<Wait> Victory()
    {
        if (_gameWon || mainBuilding.IsDemolished)
            yield break;
        _gameWon = true;
        EventManager.Instance!.LevelEnded();            // from now on the battle can be neither paused nor left
        LevelWin?.Invoke();
        yield return Wait.Seconds(VictoryDelay);
        EventManager.Instance.GameWon();
    }

    private void Defeat()
    {
        EventManager.Instance!.DisableGunsShooting(true);           // nothing fires behind the panel
        EventManager.Instance.LevelEnded();
        LevelLost?.Invoke();
    }

    private void HideInPause(bool isGamePaused) => _pointer?.Hider.Set("pause", isGamePaused);
}
