using static Window_WaveProgress;

/// <summary>Shows an item or a gift. Its lock opens when the player sees it for the first time.</summary>
public sealed class Window_WaveProgress_ItemPresenter : Window_WaveProgress_ItemPresenterBase
{
    public required Button _button { get; init; }

    /// <summary>Filled part of the bar.</summary>
    public required Image _progress { get; init; }

    public required Image _icon { get; init; }
    public required SceneObject _lock { get; init; }

    /// <summary>Description, which a click shows and hides.</summary>
    public required PopUpAnimation _info { get; init; }

    public required Label InfoText { get; init; }
    public required Label _name { get; init; }
    public required Label _type { get; init; }

    /// <summary>Number of the wave that unlocks the entry.</summary>
    public required Label _index { get; init; }

    public required Label _currentWave { get; init; }

    /// <summary>Marker of the player's current wave on the bar.</summary>
    public required Area _currentWaveHolder { get; init; }

    public AudioEvent? _clickSfx { get; init; }
    public AudioEvent? _lockedClickSfx { get; init; }

    /// <summary>Played when the lock of a new entry opens.</summary>
    public AudioEvent? UnlockedSfx { get; init; }

    /// <summary>Animation that opens the lock when the object is activated.</summary>
    public required SceneObject _lockAnimator { get; init; }

    /// <summary>Closed lock.</summary>
    public required SceneObject _lockImage { get; init; }

    private Window_WaveProgress? _window;
    private Area? _viewport;
    private float _delay = 0.2f;        // visible seconds until the next lock opens; not reset

    public event Action<WaveItemData>? Presented;

    /// <summary>Returns whether a click may open the description.</summary>
    public event Func<bool>? ClickValidation;

    public void Hide() => _info.PopOUT();

    protected override void OnCreated()
    {
        _window = Object.GetInParents<Window_WaveProgress>();
        _viewport = Object.GetInParents<ScrollView>()?.Viewport;
        _button.Clicked += Click;
        Window_WaveProgress_ItemPresenterGroup.HideInfoRequested += Hide;
        UntilRemoved(() => Window_WaveProgress_ItemPresenterGroup.HideInfoRequested -= Hide);
    }

    protected override void PresentInternal(WaveItemData data)
    {
        _info.Object.SetActive(false);
        ShowCurrentWave(_currentWaveHolder, _currentWave, data, data.IsActive || data.ForceShowWaveIndicator);
        // Several entries can have the same future wave. The later ones count as full, but the player has not reached them.
        _progress.Fill = data.IsUnlocked || data.IsActive ? Math.Clamp(data.Progress, 0, 1) : 0;
        _icon.Picture = data.Icon;
        _index.Text = data.WaveToUnlockDisplayString ?? "";
        _name.Text = data.ItemName ?? "";
        _type.Text = data.TypeDisplayString ?? "";

        _lockAnimator.SetActive(false);
        _lockImage.SetActive(true);
        _lock.SetActive(!data.IsUnlocked);
        Presented?.Invoke(data);
    }

    protected override void OnUpdate()
    {
        if (Data is not { IsUnlocked: true, InventoryData: { ItsNewItem.Value: true } node })
            return;
        _lock.SetActive(true);
        if (_window is not { IsListVisible: true } || !IsWhollyInView())
            return;
        _delay -= Clock.Delta;
        if (_delay > 0)
            return;
        node.ItsNewItem.Value = false;
        _lockAnimator.SetActive(true);
        _lockImage.SetActive(false);
        UnlockedSfx?.Play();
    }

    private bool IsWhollyInView()
    {
        Span<Vector3> view = stackalloc Vector3[4], icon = stackalloc Vector3[4];
        _viewport!.GetWorldCorners(view);
        _icon.Area.GetWorldCorners(icon);
        return icon[0].X >= view[0].X && icon[2].X <= view[2].X;
    }

    private void Click()
    {
        (Data.IsUnlocked ? _clickSfx : _lockedClickSfx)?.Play();
        bool wasOpen = _info.Object.IsActive;
        Window_WaveProgress_ItemPresenterGroup.HideInfo();
        if (ClickValidation?.Invoke() == false || wasOpen)
            return;
        InfoText.Text = Data.CustomData is ShopItem item ? item.Description : $"A gift for wave {Data.WaveToUnlock}.";
        _info.PopIN();
    }
}
