/// <summary>Label above a zone, with its wave, its kind, and the gold of a full outpost.</summary>
/// <remarks>It is a child of the zone's object, so clicks and drags on it reach the zone.</remarks>
public sealed class MapZoneUI : Component
{
    /// <summary>Half the height of the interface in its own units. Gives labels a constant size on the screen at every zoom.</summary>
    private const float HalfScreen = 540;

    private static readonly Color s_locked = Color.Rgb(0xFF3E02);

    private MapZoneData? _zone;
    private TickTimer? _timer;
    private IObservableProperty<bool> _showsId = null!;

    static MapZoneUI() => Statics.ResetWith(() => AllDisabler = new ActivationStack());

    public MapZoneUI() => Disabler = new ActivationStack(_ => UpdateVisibility());

    /// <summary>While active, all labels are hidden.</summary>
    public static ActivationStack AllDisabler { get; private set; } = new();

    /// <summary>While active, this label is hidden.</summary>
    public ActivationStack Disabler { get; }

    /// <summary>Parent of all visible elements.</summary>
    public required SceneObject Content { get; init; }

    public required Label WaveLabel { get; init; }
    public required Label GoldLabel { get; init; }

    /// <summary>Shown until the zone is completed.</summary>
    public required SceneObject InitialPanel { get; init; }

    /// <summary>Background of <see cref="InitialPanel"/> while the zone is locked.</summary>
    public required BoxStyle LockedStyle { get; init; }

    /// <summary>Shown while the zone is locked.</summary>
    public required SceneObject LockSign { get; init; }

    /// <summary>Shown while the outpost is full.</summary>
    public required SceneObject CompletedPanel { get; init; }

    /// <summary>Label with the zone's id, for developers.</summary>
    public required Label GizmoZoneId { get; init; }

    public required SceneObject IconBase { get; init; }
    public required SceneObject IconBoss { get; init; }

    /// <param name="zone">Zone to show. Null hides the label.</param>
    public void Initialize(MapZoneData? zone)
    {
        _zone = zone;
        Object.SetActive(zone is not null);
        if (zone is null)
            return;
        GizmoZoneId.Text = zone.Guid;
        bool isBoss = zone.Type == MapZoneData.Types.Boss, isUnlocked = zone.IsUnlocked;
        WaveLabel.Text = isUnlocked ? $"{zone.RequiredWave}" : "?";
        WaveLabel.Style = WaveLabel.Style with { Color = isUnlocked ? Color.White : s_locked };
        LockSign.SetActive(!isUnlocked);
        if (!isUnlocked)
            InitialPanel.Get<Image>()!.Box = LockedStyle;
        IconBoss.SetActive(isBoss);
        IconBase.SetActive(!isBoss);
        InitialPanel.SetActive(!zone.IsCompleted);
        if (zone.IsCompleted)
            _timer ??= TickTimer.StartNew(1, 1, isLooped: true, onComplete: UpdateGold);
        UpdateGold();
    }

    protected override void OnCreated()
    {
        AllDisabler.StateChanged += UpdateVisibility;
        _showsId = ProgressManager.Instance.StorageContainer.Settings.Gizmos_ConquerMapId;
        _showsId.ValueChanged += UpdateId;
        UntilRemoved(() =>
        {
            AllDisabler.StateChanged -= UpdateVisibility;
            _showsId.ValueChanged -= UpdateId;
            _timer?.Stop();
        });
        GizmoZoneId.Object.SetActive(_showsId.Value);
    }

    protected override void OnShown() => UpdateVisibility();

    protected override void OnLateUpdate() => Transform.LocalScale = new Vector3((Camera.Main?.HalfHeight ?? HalfScreen) / HalfScreen);

    private void UpdateId(ObservablePropertyChangedEventArgs<bool> args) => GizmoZoneId.Object.SetActive(_showsId.Value);

    private void UpdateVisibility(bool state) => UpdateVisibility();

    private void UpdateVisibility() => Content.SetActive(!AllDisabler.IsActive && !Disabler.IsActive);

    private void UpdateGold()
    {
        GoldLabel.Text = FormattingNumbers.FormatCompactExtended(_zone!.GoldInBase).DisplayValue;
        CompletedPanel.SetActive(_zone.IsGoldStorageFull);
    }
}
