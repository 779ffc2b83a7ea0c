/// <summary>Applies the player's graphics settings at the start and after each change.</summary>
public sealed class RenderSettings : Component
{
    private const float ResolutionDelay = 0.5f;

    private FakeShadowDrawer _fakeShadows = null!;
    private Tween? _delayer;

    private static PictureSettings Picture => Game.Current.Visuals.Settings;

    [Inject] private void Construct(FakeShadowDrawer fakeShadows) => _fakeShadows = fakeShadows;

    protected override void OnFirstFrame() => StartRoutine(Begin());

    private IEnumerator<Wait> Begin()
    {
        yield return Wait.Until(() => SettingsManager.IsInitialized);
        SettingsManager.RenderScaleChanged += ApplyScale;
        ApplyScale();
        SettingsManager.RenderResolutionChanged += ApplyResolution;
        ApplyResolution();
        SettingsManager.ShadowsChanged += ApplyShadows;
        Game.Current.Scenes.ActiveChanged += _ => ApplyShadows();
        ApplyShadows();
    }

    private void ApplyShadows()
    {
        bool areReal = SettingsManager.Instance.GetShadowsState();
        _fakeShadows.IsEnabled = !areReal;
        Picture.HasShadows = areReal;
        ApplyScale();
    }

    private static void ApplyScale() => Picture.RenderScale = SettingsManager.Instance.RenderScale;

    /// <summary>Applies the resolution after a short delay, because dragging a slider changes the value many times.</summary>
    private void ApplyResolution()
    {
        _delayer?.Kill();
        _delayer = Game.Current.Tweens.Call(this, ResolutionDelay, () => Picture.Resolution = SettingsManager.Instance.RenderResolution);
    }
}
