/// <summary>The counters of gold and crystals. Menus pay and credit through it, so that it is seen and heard.</summary>
public sealed class PlayerResources : Component
{
    private const float FlightTime = 1;

    public required Image coin { get; init; }
    public required Image crystal { get; init; }
    public required TextValue coinsText { get; init; }
    public required TextValue gemsText { get; init; }
    public required AudioEvent coinsSFX { get; init; }
    public required AudioEvent gemsSFX { get; init; }

    /// <summary>Of <see cref="FlyingCoin"/>.</summary>
    public required Template FlyingIcon { get; init; }

    /// <summary>Leads to the shop. There is none after a battle.</summary>
    public Button? PlusButton { get; init; }

    static PlayerResources() => Statics.ResetWith(() => Instance = null);

    public static PlayerResources? Instance { get; private set; }

    private static ProgressManager Progress => ProgressManager.Instance;

    /// <summary>Icons fly from a point of the screen to their counter. Nothing is credited.</summary>
    public static Task DoFlyAnimaition(decimal amount, CurrencyType currencyType, Vector3 fromPosition)
    {
        if (amount <= 0 || !Instance.Exists())
            return Task.CompletedTask;
        bool isGold = currencyType == CurrencyType.Gold;
        (isGold ? Instance.coinsSFX : Instance.gemsSFX).Play();
        FlyingCoin.Burst(Instance.FlyingIcon, fromPosition, isGold ? Instance.coin : Instance.crystal, Instance.Object, FlightTime);
        var landed = new TaskCompletionSource();
        Game.Current.Tweens.Call(Progress, FlightTime, landed.SetResult).OnRealTime();      // the counters may be gone by then
        return landed.Task;
    }

    public decimal CurrentCoins() => Progress.GetPlayerCoins();

    public decimal CurrentCrystals() => Progress.GetPlayerCrystals();

    /// <summary>Price and balance count as they are shown, with two decimals of their unit.</summary>
    public bool SpendCoins(float amountF)
    {
        decimal left = FormattingNumbers.FormatCompactExtended(CurrentCoins()).RoundedValue - FormattingNumbers.FormatCompactExtended(amountF).RoundedValue;
        if (left >= 0)
            SetCoins(left);
        return left >= 0;
    }

    public bool SpendCrystals(float amountF)
    {
        decimal left = CurrentCrystals() - (decimal)amountF;
        if (left >= 0)
            SetCrystals(left);
        return left >= 0;
    }

    /// <summary>Less than 1 is nothing.</summary>
    public void AddCoins(float amountF, bool playSound)
    {
        if (amountF < 1)
            return;
        SetCoins(CurrentCoins() + (decimal)amountF);
        if (playSound)
            coinsSFX.Play();
    }

    /// <inheritdoc cref="AddCoins"/>
    public void AddCrystals(float amountF, bool playSound)
    {
        if (amountF < 1)
            return;
        SetCrystals(CurrentCrystals() + (decimal)amountF);
        if (playSound)
            gemsSFX.Play();
    }

    public void UpdateResources()
    {
        coinsText.SetStartValue(CurrentCoins(), round: true);
        gemsText.SetStartValue(CurrentCrystals(), round: false);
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
        ProgressManager.CoinsCountChanged += UpdateResources;
        ProgressManager.CrystalsCountChanged += UpdateResources;
        WindowManager.AnyOpening += UpdatePlusButtonVisibility;
        WindowManager.AnyClosed += UpdatePlusButtonVisibility;
        UntilRemoved(() =>
        {
            ProgressManager.CoinsCountChanged -= UpdateResources;
            ProgressManager.CrystalsCountChanged -= UpdateResources;
            WindowManager.AnyOpening -= UpdatePlusButtonVisibility;
            WindowManager.AnyClosed -= UpdatePlusButtonVisibility;
        });
    }

    private void UpdatePlusButtonVisibility(IWindow window) => PlusButton?.Object.SetActive(!WindowManager.Utility.IsAnyModalWindowActive);

    private void SetCoins(decimal amount)
    {
        Progress.SetPlayerCoins(amount);
        coinsText.UpdateValue(amount);
    }

    private void SetCrystals(decimal amount)
    {
        Progress.SetPlayerCrystals(amount);
        gemsText.UpdateValue(amount);
    }
}
