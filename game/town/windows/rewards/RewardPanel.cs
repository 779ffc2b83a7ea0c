/// <summary>Window that pays a reward when it closes, doubled after a video.</summary>
/// <remarks>The reward is paid exactly once, however the window closes: by a button, Escape, a scene change or the end of the program.</remarks>
public sealed class RewardPanel : ClickLockedWindow
{
    public required Label goldRewardAmount { get; init; }
    public required Label goldDoubleText { get; init; }
    public required SceneObject goldReward { get; init; }
    public required Button goldDoubleButton { get; init; }
    public required Label gemsRewardAmount { get; init; }
    public required Label gemsDoubleText { get; init; }
    public required SceneObject gemsReward { get; init; }
    public required Button gemsDoubleButton { get; init; }

    /// <summary>Claims a reward that cannot be doubled.</summary>
    public required Button okButton { get; init; }

    /// <summary>Claims the single reward.</summary>
    public required Button noThanksButton { get; init; }

    private IRewardedVideo? _video;
    private ItemReward.RewardType _type;
    private int _amount;
    private bool _canDouble;
    private bool _startsClock;
    private Action? _onDoubled;
    private Action? _onPaid;
    private bool _isPaid;

    public static Template Template => Template.Of("Windows/Window-DoubleReward.prefab", o =>
    {
        Image panel = o.Window("", 800, 600);
        (SceneObject gold, Label goldAmount) = BuildReward(panel, Icons.Gold, ResourceColors.Gold);
        (SceneObject gems, Label gemsAmount) = BuildReward(panel, Icons.Crystal, ResourceColors.Crystal);
        Stack buttons = panel.Row(24).Wide(Side.Bottom, 44, 96, 44, 44);
        buttons.Justify = 0.5f;
        Button noThanks = buttons.Button("Take", buttonStyle: ButtonStyle.Secondary, style: Theme.Number).Sized(260).WithKey(Key.Enter);
        (Button goldDouble, Label goldText) = BuildDoubleButton(buttons, CurrencyType.Gold);
        (Button gemsDouble, Label gemsText) = BuildDoubleButton(buttons, CurrencyType.Crystal);
        o.Add(new RewardPanel
        {
            goldReward = gold, goldRewardAmount = goldAmount, goldDoubleButton = goldDouble, goldDoubleText = goldText,
            gemsReward = gems, gemsRewardAmount = gemsAmount, gemsDoubleButton = gemsDouble, gemsDoubleText = gemsText,
            okButton = buttons.Button("OK", style: Theme.Number).Sized(320).WithKey(Key.Enter),
            noThanksButton = noThanks,
        });
        o.AddClickSounds();
    });

    /// <summary>Pays a reward through this window, or directly if the window cannot be opened.</summary>
    /// <param name="type">Currency.</param>
    /// <param name="amount">Amount without doubling.</param>
    /// <param name="canDouble">True: the player can double the reward with a video.</param>
    /// <param name="startClock">True: the video starts the waiting time for the next one.</param>
    /// <param name="onDoubled">Called if the reward was doubled.</param>
    /// <param name="onPaid">Called once in the frame of the payment. Mark the reward as claimed there: if the program is killed while the window is open, nothing is paid.</param>
    public static async Task Give(ItemReward.RewardType type, int amount, bool canDouble, bool startClock = false, Action? onDoubled = null, Action? onPaid = null)
    {
        RewardPanel window;
        try
        {
            window = await WindowManager.CreateWindowAsync(WindowHandlers.DoubleReward);
        }
        catch (Exception exception)
        {
            Game.Current.Log.Error("Opening the reward window", exception);
            Pay(type, amount);
            onPaid?.Invoke();
            return;
        }
        window._onPaid = onPaid;
        window.InitPanel(type, amount, canDouble, startClock, onDoubled);
    }

    public void InitPanel(ItemReward.RewardType rewardType, int rewardAmount, bool canDouble, bool startClock, Action? onDoubled)
    {
        AddDoubledRewardCallback(onDoubled);
        (_type, _amount, _canDouble, _startsClock) = (rewardType, rewardAmount, canDouble, startClock);
        UpdatePanel();
    }

    public void AddDoubledRewardCallback(Action? onDoubled) => _onDoubled += onDoubled;

    /// <summary>Pays the single reward and closes the window.</summary>
    public async Task NoThanksButton()
    {
        // Escape can arrive before the window opens. It could not close then, and would stay with its buttons disabled.
        if (State == WindowState.Pending || IsClicksDisabled(nameof(NoThanksButton), out ClicksDeactivator releaser))
            return;
        using (releaser)
        {
            await Task.Yield();
            SetCollectButtonsUsable(false);
            _onDoubled = null;
            PayOnce(1);
            Close();
        }
    }

    public async Task WatchDoubleRewardVideo()
    {
        if (IsClicksDisabled(nameof(WatchDoubleRewardVideo), out ClicksDeactivator releaser))
            return;
        using (releaser)
        {
            await Task.Yield();
            SetCollectButtonsUsable(false);
            _video?.ShowRewardedVideoWithCallback(this, isResult => DoubleRewardVideoWatchedHandle(isResult).Forget(this));
        }
    }

    public async Task DoubleRewardVideoWatchedHandle(bool isResult)
    {
        SetCollectButtonsUsable(true);
        if (_startsClock)
            DeviceTimeManager.Instance.RewardAdWatched();
        if (!isResult)
        {
            UpdatePanel();      // the next video may not be ready
            return;
        }
        if (!PayOnce(2))
            return;
        Game.Current.Log.Raise(nameof(_onDoubled), _onDoubled);
        _onDoubled = null;
        Close();
        await WindowManager.CreateWindowAsync(WindowHandlers.FinalReward);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        noThanksButton.Clicked += () => NoThanksButton().Forget(this);
        okButton.Clicked += () => NoThanksButton().Forget(this);
        goldDoubleButton.Clicked += () => WatchDoubleRewardVideo().Forget(this);
        gemsDoubleButton.Clicked += () => WatchDoubleRewardVideo().Forget(this);
        Game.Current.Window.Ending += PayAtEnd;
        UntilRemoved(() => Game.Current.Window.Ending -= PayAtEnd);
    }

    protected override void OnRemoved()
    {
        PayOnce(1);
        base.OnRemoved();
    }

    protected override void InternalBack()
    {
        base.InternalBack();
        NoThanksButton().Forget(this);
    }

    /// <summary>Pays a reward. Uses the money counters if the scene has any.</summary>
    private static void Pay(ItemReward.RewardType type, int amount)
    {
        PlayerResources? counters = PlayerResources.Instance;
        ProgressManager progress = ProgressManager.Instance;
        bool isGold = type == ItemReward.RewardType.Gold;
        if (!counters.Exists())
            progress.SaveResources(progress.GetPlayerCoins() + (isGold ? amount : 0), progress.GetPlayerCrystals() + (isGold ? 0 : amount));
        else if (isGold)
            counters.AddCoins(amount, playSound: true);
        else
            counters.AddCrystals(amount, playSound: true);
        LocalStorage.SaveSoon();
    }

    private static (SceneObject Block, Label Amount) BuildReward(Image panel, Icon icon, Color color)
    {
        SceneObject block = panel.Group(icon.Name).Fill(bottom: 150);
        block.Rays(color).At(Side.Middle, 0, 62, 260, 260);
        block.Picture(icon).At(Side.Middle, 0, 62, 200, 200);
        return (block, block.Label("", Theme.Title with { Size = 76, Color = color }, Side.Middle).Wide(Side.Bottom, 36, 80));
    }

    private static (Button Button, Label Text) BuildDoubleButton(Stack buttons, CurrencyType currency)
    {
        Button button = buttons.Button("", style: Theme.Number).Sized(400);
        button.Picture(Icons.Film).At(Side.Left, 28, 0, 46, 46);
        Label text = button.Object.GetInChildren<Label>()!.Fill(left: 74, right: 16);
        text.SetCurrency(currency);
        return (button, text);
    }

    private void PayAtEnd(GameWindow window) => PayOnce(1);

    /// <summary>Pays the reward. Returns false if it has already been paid.</summary>
    private bool PayOnce(int factor)
    {
        if (_isPaid)
            return false;
        _isPaid = true;
        Pay(_type, _amount.Times(factor));
        Game.Current.Log.Raise(nameof(_onPaid), _onPaid);
        return true;
    }

    private void UpdatePanel()
    {
        bool isOffered = _canDouble && _video is { isRewardedVideoReady: true };
        bool isGold = _type == ItemReward.RewardType.Gold, isCrystal = _type == ItemReward.RewardType.Crystal;
        if (isGold)
        {
            goldRewardAmount.Text = _type.FormatAmount(_amount);
            goldDoubleText.Text = $"Get <sprite=0> {_type.FormatAmount(_amount.Times(2))}";
        }
        else if (isCrystal)
        {
            gemsRewardAmount.Text = _type.FormatAmount(_amount);
            gemsDoubleText.Text = $"Get <sprite=0>{_type.FormatAmount(_amount.Times(2))}";
        }
        goldReward.SetActive(isGold);
        goldDoubleButton.Object.SetActive(isGold && isOffered);
        gemsReward.SetActive(isCrystal);
        gemsDoubleButton.Object.SetActive(isCrystal && isOffered);
        okButton.Object.SetActive(!isOffered);
        noThanksButton.Object.SetActive(isOffered);
    }

    private void SetCollectButtonsUsable(bool isUsable)
    {
        okButton.IsInteractable = isUsable;
        noThanksButton.IsInteractable = isUsable;
    }

    [Inject] private void Construct(IRewardedVideo? video) => _video = video;
}
