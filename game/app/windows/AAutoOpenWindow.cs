namespace UIWindowManager.Windows;

/// <summary>A window that opens by itself on its first frame, or waits until it is told to.</summary>
public abstract class AAutoOpenWindow : AWindowBase
{
    private bool _isActivated;
    private Vector3? _panelScale;       // while it waits, its panel is collapsed

    /// <summary>In seconds, for the way in and for the way out.</summary>
    public float ShowDuration { get; set; } = 1;

    /// <summary>How dark the background becomes, from 0 to 1.</summary>
    public float ValueFade { get; set; } = 0.96f;

    /// <summary>It stays collapsed until <see cref="ManualActivation"/>.</summary>
    public bool AllowManualActivation { get; set; }

    public void ManualActivation()
    {
        if (!AllowManualActivation || _isActivated || !CanBeShown)
            return;
        PrepareManualActivation();
        Panel?.Transform.LocalScale = _panelScale ?? Vector3.One;
        ShowWindow(ValueFade, ShowDuration);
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
        ShowWindow(ValueFade, ShowDuration);
    }

    private void PrepareManualActivation()
    {
        if (_panelScale is not null || Panel is null)
            return;
        _panelScale = Panel.Transform.LocalScale;
        Panel.Transform.LocalScale = Vector3.Zero;
    }
}
