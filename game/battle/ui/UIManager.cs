/// <summary>Pauses, resumes, restarts and leaves the battle. Scripted battles replace the buttons' actions.</summary>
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
    private bool _wasCovered;           // state of the previous frame, because the key press that closes a window must not also pause

    private bool _isFocusLost;          // the window has lost the focus, and the battle is not paused yet

    public Action? PauseButtonAction { get; set; }
    public Action? ExitButtonAction { get; set; }
    public Action? RestartButtonAction { get; set; }
    public Action? LevelWin { get; set; }
    public Action? LevelLost { get; set; }

    private bool IsCovered => WindowManager.Utility.IsAnyWindowOpened || _loadingScreen.IsInProcess;

    /// <summary>True while a skill is aimed. Escape then cancels the aim instead of pausing.</summary>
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
        if (!isAsked || _gameEnded || _wasCovered || IsCovered)
            return;
        (pausePanel.Object.IsActive ? pausePanel.Resume : pauseButton).Click();
        AssetManager.Instance.ButtonClickedSFX().Play();            // after the pause, which would silence it
    }

    protected override void OnLateUpdate() => _wasCovered = IsCovered;

    private void OnFocusChanged(bool isFocused)
    {
        _isFocusLost = !isFocused;
        PauseWithoutFocus();            // immediately, because a minimised game gets no updates
    }

    /// <summary>Pauses once the window has lost the focus. Waits while the loading screen or a window is open.</summary>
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
