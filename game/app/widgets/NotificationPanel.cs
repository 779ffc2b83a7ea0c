/// <summary>Shows short messages that explain why an action failed, with an optional hint and an arrow.</summary>
public sealed class NotificationPanel : SceneSingleton<NotificationPanel>
{
    public required Template DefaultTemplate { get; init; }

    /// <summary>Template for messages above a panel, where the default one would be hard to read.</summary>
    public required Template notificationTextPrefabWithBg { get; init; }

    /// <summary>Parent of the messages.</summary>
    public required SceneObject notificationPanel { get; init; }

    public required Template ArrowTemplate { get; init; }

    /// <summary>Parent of the arrow.</summary>
    public required SceneObject arrowPanel { get; init; }

    public required Label hintText { get; init; }

    /// <summary>Background of the hint, visible only with it.</summary>
    public required SceneObject HintPlate { get; init; }

    public float delayBetweenNotifications { get; init; } = 1;
    public float notificationDuration { get; init; } = 2.5f;

    private double _timeToPass;
    private double _timeToPassArrow;
    private NotificationArrow? _arrow;

    protected override bool TakesOver => true;

    /// <returns>Null if the last message is too recent. The new one is then not shown.</returns>
    public InfoText? ShowNotification(string msg, Color color, Template? template = null)
    {
        if (!Clock.HasReached(_timeToPass))
            return null;
        _timeToPass = Clock.Now + delayBetweenNotifications;
        InfoText toast = (template ?? DefaultTemplate).Instantiate(notificationPanel).Get<InfoText>()!;
        toast.ShowText(msg, notificationDuration, Vector3.UnitY * 100, color);
        return toast;
    }

    /// <summary>Shows an arrow at a target for the duration of a notification.</summary>
    /// <returns>Null if the last arrow disappeared too recently.</returns>
    public NotificationArrow? GetOrCreateArrow(Transform target)
    {
        if (Clock.HasReached(_timeToPassArrow))
        {
            _timeToPassArrow = Clock.Now + notificationDuration;
            _arrow?.Object.Destroy();
            _arrow = ArrowTemplate.Instantiate(arrowPanel).Get<NotificationArrow>()!;
        }
        if (!_arrow.Exists())
            return null;
        _arrow.SetLifetime(notificationDuration);
        _arrow.Target = target;
        return _arrow;
    }

    public void ShowHint(string msg)
    {
        hintText.Text = msg;
        UpdateHint(PauseStack.IsGamePaused);
    }

    public void HideHint() => ShowHint("");

    protected override void OnBecameInstance()
    {
        HideHint();
        PauseStack.PauseChanged += UpdateHint;
        UntilRemoved(() => PauseStack.PauseChanged -= UpdateHint);
    }

    /// <summary>Hides the hint during a pause, because it would cover the pause panel.</summary>
    private void UpdateHint(bool isPaused) => HintPlate.SetActive(hintText.Text.Length > 0 && !isPaused);
}
