/// <summary>Pauses, resumes, restarts and leaves a battle. Scripted battles put actions of their own behind the buttons.</summary>
public sealed class UIManager : SceneSingleton<UIManager>
{
    private const float LeavingDelay = 0.2f;

    public required SceneObject skillsPanel { get; init; }
    public required PausePanel pausePanel { get; init; }
    public required Button pauseButton { get; init; }
    public required SceneObject endGamePanel { get; init; }

    private ISceneLoader _sceneLoader = null!;
    private ILoadingScreen _loadingScreen = null!;
    private LevelData? _levelData;
    private bool _gameEnded;
    private bool _wasCovered;           // as the last frame ended: the key that closes a window must not pause as well

    private bool _isFocusLost;          // and the battle could not be paused yet

    public Action? PauseButtonAction { get; set; }
    public Action? ExitButtonAction { get; set; }
    public Action? RestartButtonAction { get; set; }
    public Action? LevelWin { get; set; }
    public Action? LevelLost { get; set; }

    private bool IsCovered => WindowManager.Utility.IsAnyWindowOpened || _loadingScreen.IsInProcess;

    /// <summary>Escape ends the aim then.</summary>
    private static bool IsAiming => AbilityManager.Instance is { SlotsBlocker.IsActive: true } && !PauseStack.IsGamePaused;

    [Inject]
    private void Construct(ISceneLoader sceneLoader, ILoadingScreen loadingScreen, LevelData? levelData) =>
        (_sceneLoader, _loadingScreen, _levelData) = (sceneLoader, loadingScreen, levelData);

    public bool GamePaused() => PauseStack.IsGamePaused;

    public void PauseButton()
    {
        if (!_gameEnded)
            PauseButtonAction?.Invoke();
    }

    public void ResumeButton()
    {
        PauseStack.TryUnpause(InstanceId);
        pausePanel.Object.SetActive(false);
        pauseButton.Object.SetActive(true);
    }

    public void ExitButton() => Game.Current.Tweens.Call(this, LeavingDelay, () => ExitButtonAction?.Invoke()).OnRealTime();

    public void RestartButton() => Game.Current.Tweens.Call(this, LeavingDelay, () => RestartButtonAction?.Invoke()).OnRealTime();

    public void ShowSkills() => skillsPanel.SetActive(true);

    public void HideSkills() => skillsPanel.SetActive(false);

    public void GameEnded()
    {
        _gameEnded = true;
        pauseButton.Object.SetActive(false);
        HideSkills();
    }

    protected override void OnBecameInstance()
    {
        (PauseButtonAction, ExitButtonAction, RestartButtonAction) = (Pause, Exit, Restart);
        pauseButton.Clicked += PauseButton;
        pausePanel.Object.SetActive(false);
        endGamePanel.SetActive(false);
    }

    protected override void OnFirstFrame()
    {
        if (EnemySpawner.Instance is { } spawner)
        {
            spawner.LevelWin += () => LevelWin?.Invoke();
            spawner.LevelLost += () => LevelLost?.Invoke();
        }
        EventManager.OnGameEnded += GameEnded;
        GameWindow window = Game.Current.Window;
        window.FocusChanged += OnFocusChanged;
        OnFocusChanged(window.IsFocused);
        UntilRemoved(() =>
        {
            EventManager.OnGameEnded -= GameEnded;
            window.FocusChanged -= OnFocusChanged;
        });
    }

    protected override void OnUpdate()
    {
        PauseWithoutFocus();
        Keyboard keys = Game.Current.Keyboard;
        bool isAsked = keys.IsPressed(Key.P) || (keys.IsPressed(Key.Escape) && !IsAiming);
        if (isAsked && !_wasCovered && !IsCovered)
            (pausePanel.Object.IsActive ? pausePanel.Resume : pauseButton).Click();
    }

    protected override void OnLateUpdate() => _wasCovered = IsCovered;

    private void OnFocusChanged(bool isFocused)
    {
        _isFocusLost = !isFocused;
        PauseWithoutFocus();            // now: a minimised game gets no updates
    }

    /// <summary>Waits until the loading screen or a window has gone.</summary>
    private void PauseWithoutFocus()
    {
        if (!_isFocusLost || IsCovered)
            return;
        _isFocusLost = false;
        if (!pausePanel.Object.IsActive)
            pauseButton.Click();
    }

    private void Pause()
    {
        PauseStack.Pause(InstanceId);
        pausePanel.Object.SetActive(true);
        pauseButton.Object.SetActive(false);
        AnalyticsEvents.Settings.pause_tap();
    }

    private void Exit()
    {
        PauseStack.TryUnpause(InstanceId);
        _sceneLoader.LeaveBattle(_levelData);
    }

    private void Restart()
    {
        PauseStack.TryUnpause(InstanceId);
        _sceneLoader.ReloadSceneAsync().Forget(this);
    }
}
