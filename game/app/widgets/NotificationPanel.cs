/// <summary>Tells the player why something did not work, and what to do next.</summary>
public sealed class NotificationPanel : SceneSingleton<NotificationPanel>
{
    public required Template DefaultTemplate { get; init; }

    /// <summary>For messages over a panel, where the default one would be hard to read.</summary>
    public required Template notificationTextPrefabWithBg { get; init; }

    /// <summary>Where the messages appear.</summary>
    public required SceneObject notificationPanel { get; init; }

    public required Template ArrowTemplate { get; init; }

    /// <summary>Parent of the arrow.</summary>
    public required SceneObject arrowPanel { get; init; }

    public required Label hintText { get; init; }

    /// <summary>What the hint lies on. It is shown only with a hint.</summary>
    public required SceneObject HintPlate { get; init; }

    public float delayBetweenNotifications { get; init; } = 1;
    public float notificationDuration { get; init; } = 1.5f;

    private double _timeToPass;
    private double _timeToPassArrow;
    private NotificationArrow? _arrow;

    protected override bool TakesOver => true;

    /// <returns>None when the last one is too recent: the message is dropped.</returns>
    public InfoText? ShowNotification(string msg, Color color, Template? template = null)
    {
        if (!Clock.HasReached(_timeToPass))
            return null;
        _timeToPass = Clock.Now + delayBetweenNotifications;
        InfoText toast = (template ?? DefaultTemplate).Instantiate(notificationPanel).Get<InfoText>()!;
        toast.ShowText(msg, notificationDuration, Vector3.UnitY, color);
        return toast;
    }

    /// <summary>Points an arrow at a target for the length of a notification.</summary>
    /// <returns>Null if the last arrow has gone too recently.</returns>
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
        HintPlate.SetActive(msg.Length > 0);
    }

    public void HideHint() => ShowHint("");

    protected override void OnBecameInstance() => HideHint();
}
