namespace UIWindowManager.Windows;

/// <summary>Window that opens in its first frame, or waits for <see cref="ManualActivation"/>.</summary>
public abstract class AAutoOpenWindow : AWindowBase, IAutoOpenedWindow
{
    private bool _isActivated;
    private Vector3? _panelScale;       // scale of the panel, which is collapsed while the window waits

    /// <summary>Seconds for opening and for closing.</summary>
    public float ShowDuration { get; set; } = 1;

    /// <summary>Opacity of the dark background, from 0 to 1.</summary>
    public float ValueFade { get; set; } = 0.96f;

    public bool AllowFadeWhenLoading { get; set; }

    public bool AllowManualActivation { get; set; }

    public void SetAutoActivationState(bool state) => AllowManualActivation = state;

    public void ManualActivation()
    {
        if (!AllowManualActivation || _isActivated || !CanBeShown)
            return;
        PrepareManualActivation();
        Panel?.Transform.LocalScale = _panelScale ?? Vector3.One;
        ShowWindow(ValueFade, ShowDuration, 0.1f);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        AnimationHideDuration = ShowDuration;
    }

    protected override void OnFirstFrame()
    {
        if (AllowManualActivation)
        {
            PrepareManualActivation();
            return;
        }
        _isActivated = true;
        ShowWindow(ValueFade, ShowDuration, 0.1f);
    }

    private void PrepareManualActivation()
    {
        if (_panelScale is not null || Panel is null)
            return;
        _panelScale = Panel.Transform.LocalScale;
        Transform.LocalRotation = Quaternion.Identity;
        Panel.Transform.LocalScale = Vector3.Zero;
    }
}
