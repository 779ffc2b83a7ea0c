using Results = ShopItemInfoUI.BoostActivationCompleterResults;

/// <summary>Buttons that boost the item shown in a panel, with the remaining time of the boost.</summary>
public sealed class ItemBooster : Component
{
    public required Button boost { get; init; }
    public required Button activateBoostCurrency { get; init; }
    public required Label activateBoostCurrencyLabel { get; init; }
    public required Button activateBoostAd { get; init; }
    public required SceneObject boostTimerPanel { get; init; }
    public required Label boostTimer { get; init; }

    private ShopItem? _item;
    private IRewardedVideo? _video;
    private TaskCompletionSource<Results>? _boostActivationCompleter;
    private Routine? _boostableTimer;

    /// <summary>Raised when the panel must update the item, because a choice has started or ended or the boost is over.</summary>
    public event Action? ItemChanged;

    /// <summary>Raised after a boost has been paid.</summary>
    public event Action? Activated;

    /// <summary>True while the player chooses how to pay for a boost.</summary>
    public bool IsChoosing => _boostActivationCompleter is not null;

    [Inject] private void Construct(IRewardedVideo? video) => _video = video;

    /// <summary>Shows the buttons that are available for an item.</summary>
    public void Show(ShopItem item)
    {
        _item = item;
        _boostableTimer?.Stop();
        _boostableTimer = null;
        UpdateBoosterTimer();
        if (boostTimerPanel.IsSwitchedOn)
            _boostableTimer = this.InvokeDelayedRepeatingUnscaled(CountDown, 1, 1);
    }

    /// <summary>Cancels the choice. Returns false if there is none.</summary>
    public bool TryCancel() => _boostActivationCompleter?.TrySetResult(Results.False) == true;

    protected override void OnCreated()
    {
        boost.Clicked += () => Boost().Forget(this);
        activateBoostCurrency.Clicked += () => _boostActivationCompleter?.TrySetResult(Results.Currency);
        activateBoostAd.Clicked += () => _video?.ShowRewardedVideoWithCallback(this, isWatched => _boostActivationCompleter?.TrySetResult(isWatched ? Results.Ad : Results.False));
    }

    protected override void OnHidden()
    {
        if (IsChoosing)
            CancelInNextFrame().Forget(this);
    }

    private async Task CancelInNextFrame()
    {
        await Task.Yield();
        TryCancel();
    }

    private async Task Boost()
    {
        if (_item is not IBoostableShopItemData item)
            return;
        _boostActivationCompleter?.TrySetCanceled();
        _boostActivationCompleter = new TaskCompletionSource<Results>();
        ItemChanged?.Invoke();
        Results result = await _boostActivationCompleter.Task;
        _boostActivationCompleter = null;
        bool isActivated = result != Results.False && item.TryActivateBoost(useCurrency: result == Results.Currency);
        if (Object.IsActive)
            ItemChanged?.Invoke();
        if (isActivated)
            Activated?.Invoke();
    }

    private void CountDown()
    {
        UpdateBoosterTimer();
        if (!boostTimerPanel.IsSwitchedOn)
            ItemChanged?.Invoke();
    }

    private void UpdateBoosterTimer()
    {
        var item = _item as IBoostableShopItemData;
        bool isBoostable = item is not null && _item!.IsUnlocked && _item.IsBought() && _item.IsEquipped();
        bool isActive = isBoostable && item!.IsBoostActive && !IsChoosing;
        boost.Object.SetActive(isBoostable && !isActive && !IsChoosing);
        boostTimerPanel.SetActive(isActive);
        activateBoostCurrency.Object.SetActive(isBoostable && IsChoosing);
        activateBoostAd.Object.SetActive(isBoostable && IsChoosing && _video is { isRewardedVideoReady: true });
        activateBoostCurrencyLabel.Text = $"Activate\r\n<sprite=0>{item?.ActivationPrice}";
        activateBoostCurrency.SetPrice(CurrencyType.Crystal, item?.ActivationPrice ?? 0);
        if (isActive)
            boostTimer.Text = $"Active\r\n{TimeSpan.FromSeconds(item!.RemainingBoostLifetime):hh\\:mm\\:ss}";
    }
}
