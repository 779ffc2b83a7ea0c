/// <summary>Reloads the town after the window's ratio has changed, because base and town are positioned relative to the screen's edges.</summary>
public sealed class ResizeReloader : Component
{
    /// <summary>Seconds without a further change before the reload, so that it waits while the player resizes the window.</summary>
    private const float Delay = 0.5f;

    private int _width, _height;
    private double _changeTime;

    protected override void OnUpdate()
    {
        GameWindow window = Game.Current.Window;
        if (ScreenManager.FitsWindow || !MainMenuPanels.Instance!.mainMenuPanel.IsActive || MainMenu.SkipClick || Game.Current.Visuals.IsSceneCovered)
            return;
        if ((window.FullWidth, window.FullHeight) != (_width, _height))
        {
            (_width, _height) = (window.FullWidth, window.FullHeight);
            _changeTime = Clock.RealNow;
        }
        else if (Clock.HasReachedReal(_changeTime + Delay))
        {
            IsEnabled = false;
            SceneLoader.Instance.LoadSceneAsync(SceneNames.Menu).Forget();
        }
    }
}
