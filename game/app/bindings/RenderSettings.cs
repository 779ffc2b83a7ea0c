using Orvane.Core;

/// <summary>Lets the player's choices about the picture take effect, at the start and whenever they change.</summary>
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

    /// <summary>Somebody who drags a slider changes it many times: only the last one counts.</summary>
    private void ApplyResolution()
    {
        _delayer?.Kill();
        _delayer = Game.Current.Tweens.Call(this, ResolutionDelay, () => Picture.Resolution = SettingsManager.Instance.RenderResolution);
    }
}
