/// <summary>Counters of gold and crystals. Menus use it for payments and rewards, which it animates with sound.</summary>
public sealed class PlayerResources : Component
{
    private const float FlightTime = 1;

    /// <summary>Fades both counters.</summary>
    public required Group _canvasGroup { get; init; }

    public required Image coin { get; init; }
    public required Image crystal { get; init; }
    public required TextValue coinsText { get; init; }
    public required TextValue gemsText { get; init; }
    public required AudioEvent coinsSFX { get; init; }
    public required AudioEvent gemsSFX { get; init; }

    /// <summary>Template with a <see cref="FlyingCoin"/>.</summary>
    public required Template FlyingIcon { get; init; }

    /// <summary>Opens the crystal shop. Null after a battle.</summary>
    public Button? PlusButton { get; init; }

    private decimal _hiddenCoins;
    private decimal _hiddenCrystals;

    static PlayerResources() => Statics.ResetWith(() => Instance = null);

    public static PlayerResources? Instance { get; private set; }

    /// <summary>Icon of the gold counter.</summary>
    public SceneObject Coin => coin.Object;

    private static ProgressManager Progress => ProgressManager.Instance;

    private decimal ShownCoins => CurrentCoins() - _hiddenCoins;

    private decimal ShownCrystals => CurrentCrystals() - _hiddenCrystals;

    /// <summary>Animates icons that fly from a screen position to their counter. Does not change the balance.</summary>
    public static Task DoFlyAnimaition(decimal amount, CurrencyType currencyType, Vector3 fromPosition)
    {
        if (amount <= 0 || !Instance.Exists())
            return Task.CompletedTask;
        bool isGold = currencyType == CurrencyType.Gold;
        (isGold ? Instance.coinsSFX : Instance.gemsSFX).Play();
        FlyingCoin.Burst(Instance.FlyingIcon, fromPosition, isGold ? Instance.coin : Instance.crystal, Instance.Object, FlightTime);
        return Delay(FlightTime);
    }

    /// <summary>Shows the counters even if they are hidden, and fades them in. Call <see cref="RestoreRevealAsync"/> afterwards.</summary>
    /// <param name="key">Id of the caller.</param>
    /// <param name="fadeDuration">Seconds.</param>
    public static Task RevealAsync(string key, float fadeDuration)
    {
        if (!Instance.Exists() || Instance.Object.Get<MenuPanel>()?.Revealer.Activate(key) != true)
            return Task.CompletedTask;
        Instance._canvasGroup.Alpha = 0;
        return Instance.Fade(1, fadeDuration);
    }

    /// <summary>Ends a <see cref="RevealAsync"/>. The counters fade out if they are hidden by another caller.</summary>
    /// <inheritdoc cref="RevealAsync"/>
    public static async Task RestoreRevealAsync(string key, float fadeDuration)
    {
        if (!Instance.Exists() || Instance.Object.Get<MenuPanel>() is not { } panel)
            return;
        Group group = Instance._canvasGroup;
        if (panel.Hider.IsActive)
            await Instance.Fade(0, fadeDuration);
        if (!panel.Exists())
            return;
        panel.Revealer.TryDeactivate(key);
        group.Alpha = 1;
    }

    public SceneObject GetCoinIcon() => coin.Object;

    public SceneObject GetCrystalIcon() => crystal.Object;

    public decimal CurrentCoins() => Progress.GetPlayerCoins();

    public decimal CurrentCrystals() => Progress.GetPlayerCrystals();

    /// <summary>Spends gold. Price and balance are rounded as displayed, to two decimals of their unit.</summary>
    /// <returns>False without enough gold. Nothing is spent then.</returns>
    public bool SpendCoins(float amountF) => Spend(CurrencyType.Gold, amountF);

    public bool SpendCrystals(float amountF) => Spend(CurrencyType.Crystal, amountF);

    /// <summary>Adds gold. Amounts below 1 are ignored.</summary>
    public void AddCoins(float amountF, bool playSound)
    {
        if (amountF < 1)
            return;
        Progress.SetPlayerCoins(CurrentCoins() + (decimal)amountF);
        if (playSound)
            coinsSFX.Play();
    }

    /// <summary>Adds crystals. Amounts below 1 are ignored.</summary>
    public void AddCrystals(float amountF, bool playSound)
    {
        if (amountF < 1)
            return;
        Progress.SetPlayerCrystals(CurrentCrystals() + (decimal)amountF);
        if (playSound)
            gemsSFX.Play();
    }

    /// <summary>Adds money that the counters do not show before <see cref="ShowHidden"/>.</summary>
    public void AddHidden(decimal coins, decimal crystals)
    {
        (_hiddenCoins, _hiddenCrystals) = (_hiddenCoins + coins, _hiddenCrystals + crystals);
        Progress.SaveResources(CurrentCoins() + coins, CurrentCrystals() + crystals);
    }

    /// <summary>Counts up to the balances, with sound.</summary>
    public void ShowHidden()
    {
        if (_hiddenCoins > 0)
            coinsSFX.Play();
        if (_hiddenCrystals > 0)
            gemsSFX.Play();
        _hiddenCoins = _hiddenCrystals = 0;
        CountCoins();
        CountCrystals();
    }

    /// <summary>Shows the current balances immediately, without counting.</summary>
    public void UpdateResources()
    {
        coinsText.SetStartValue(ShownCoins, round: true);
        gemsText.SetStartValue(ShownCrystals, round: false);
    }

    protected override void OnCreated()
    {
        if (Instance.Exists())
        {
            Object.Destroy();
            return;
        }
        Instance = this;
        UntilRemoved(() => Instance = null);
    }

    protected override void OnFirstFrame()
    {
        UpdateResources();
        ProgressManager.CoinsCountChanged += CountCoins;
        ProgressManager.CrystalsCountChanged += CountCrystals;
        WindowManager.AnyOpening += UpdatePlusButtonVisibility;
        WindowManager.AnyClosed += UpdatePlusButtonVisibility;
        UntilRemoved(() =>
        {
            ProgressManager.CoinsCountChanged -= CountCoins;
            ProgressManager.CrystalsCountChanged -= CountCrystals;
            WindowManager.AnyOpening -= UpdatePlusButtonVisibility;
            WindowManager.AnyClosed -= UpdatePlusButtonVisibility;
        });
    }

    private static bool Spend(CurrencyType currency, float amount) => Progress.StorageContainer.Wallet[currency].TrySpendCurrency((decimal)amount);

    private void UpdatePlusButtonVisibility(IWindow window) => PlusButton?.Object.SetActive(!WindowManager.Utility.IsAnyModalWindowActive);

    private void CountCoins() => coinsText.UpdateValue(ShownCoins);

    private void CountCrystals() => gemsText.UpdateValue(ShownCrystals);

    private Task Fade(float alpha, float seconds)
    {
        _canvasGroup.TweenAlpha(alpha, seconds).OnRealTime();
        return Delay(seconds);
    }

    /// <summary>Completes after a real time delay, even if the counters no longer exist.</summary>
    private static Task Delay(float seconds)
    {
        var ended = new TaskCompletionSource();
        Game.Current.Tweens.Call(Progress, seconds, ended.SetResult).OnRealTime();
        return ended.Task;
    }
}
