/// <summary>Building that shows the remaining time of its boost.</summary>
public abstract class BoostableBuilding : BuildingView, IBoostableBuilding
{
    public required Label timer { get; init; }

    /// <summary>Canvas with the remaining time.</summary>
    public required SceneObject canvas { get; init; }

    private Routine? timerTween;

    public event Action<IBoostableBuilding>? BoostActivationChanged;

    public bool IsBoostActive => IsBoostActivated();

    /// <summary>Call it after a boost has been bought.</summary>
    public void BoostActivated()
    {
        StartTimer();
        UpdateTimer();
        AnalyticsEvents.Shop.boost_building_1st();
        RaiseBoostActivationChanged();
    }

    public void UpdateTimer()
    {
        timer.Text = DeviceTimeManager.Instance.ConvertSecondsToString(Math.Max(0, GetRemainingBoosterLifetime()), h: false, m: true, s: true);
        if (IsBoostActivated())
            return;
        StopTimer();
        canvas.SetActive(false);
        RaiseBoostActivationChanged();
    }

    protected abstract bool IsBoostActivated();

    /// <summary>Returns the remaining time in whole seconds.</summary>
    protected abstract int GetRemainingBoosterLifetime();

    protected override void OnShown()
    {
        base.OnShown();
        if (IsBoostActivated())
            StartTimer();
        canvas.SetActive(timerTween is not null && !IsCameraZoomed);
        UpdateTimer();
    }

    protected override void OnHidden() => StopTimer();

    protected override void CameraZoomed(bool state) => canvas.SetActive(!state && (timerTween is not null || canvas.IsSwitchedOn));

    private void StartTimer()
    {
        StopTimer();
        timerTween = this.InvokeDelayedRepeating(UpdateTimer, 1, 1);
    }

    private void StopTimer()
    {
        timerTween?.Stop();
        timerTween = null;
    }

    private void RaiseBoostActivationChanged() => Game.Current.Log.Raise(nameof(BoostActivationChanged), BoostActivationChanged, this);
}
