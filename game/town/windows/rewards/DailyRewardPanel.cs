/// <summary>Window of the daily rewards, in blocks of ten days.</summary>
public sealed class DailyRewardPanel : ClickLockedWindow
{
    private const int DaysInBlock = 10, Columns = 5;

    /// <summary>Ten days of a block in order.</summary>
    public required DailyRewardElement[] dailyRewardElements { get; init; }

    /// <summary>Claims today's reward twice, for a video.</summary>
    public required Button claimDoubleButton { get; init; }

    /// <summary>Claims tomorrow's reward today, for a video.</summary>
    public required Button claimNextDayButton { get; init; }

    public required SceneObject timeTillResetButton { get; init; }

    /// <summary>Shown while today's reward can be claimed but no video is available.</summary>
    public required SceneObject Hint { get; init; }

    public required Label resetTimeText { get; init; }

    private IRewardedVideo? _video;
    private bool _isVideoReady;

    /// <summary>Day of the next reward within its block, from 1.</summary>
    private int currentRewardDay;

    private bool claimedToday;
    private bool claimedTomorrow;

    /// <summary>True while a reward is shown that is not paid yet.</summary>
    private bool _isClaiming;

    public static Template Template => Template.Of("Windows/Window-DailyRewards.prefab", o =>
    {
        Image panel = o.Window("Daily rewards", 1500, 850);
        Grid grid = panel.Grid(new Vector2(227, 236), 60).Fill(62, 134, 62, 150);
        grid.Columns = Columns;
        var days = new DailyRewardElement[DaysInBlock];
        for (int i = 0; i < days.Length; i++)
        {
            SceneObject day = grid.Group($"Day {i + 1}");
            DailyRewardElement.Build(day);
            days[i] = day.Get<DailyRewardElement>()!;
        }

        Image plate = panel.Panel(Theme.Inset).At(Side.Bottom, 0, 40, 520, 84);
        plate.Picture(Icons.Clock, Theme.TextSoft).At(Side.Left, 28, 0, 40, 40);
        plate.Label("Next reward in", Theme.Strong with { Color = Theme.TextSoft }).Fill(left: 84);
        o.Add(new DailyRewardPanel
        {
            dailyRewardElements = days,
            claimDoubleButton = BuildVideoButton(panel, "Take today's reward twice"),
            claimNextDayButton = BuildVideoButton(panel, "Take tomorrow's reward now"),
            timeTillResetButton = plate.Object,
            Hint = panel.Label("A new reward every day", Theme.Number with { Color = Theme.TextSoft }, Side.Middle).Wide(Side.Bottom, 40, 84).Object,
            resetTimeText = plate.Label("", Theme.Heading, Side.Right).Fill(right: 28),
            CloseButton = panel.CloseCross(),
        });
        o.AddClickSounds();
    });

    private static ProgressManager Progress => ProgressManager.Instance;

    private static DeviceTimeManager DeviceClock => DeviceTimeManager.Instance;

    /// <summary>Updates the tiles from the save.</summary>
    public void InitDailyRewards()
    {
        int currentDay = Progress.GetDailyRewardCurrentDay();
        claimedToday = Progress.IsDailyRewardClaimedToday();
        claimedTomorrow = Progress.IsDailyRewardClaimedTomorrow();
        int daysBefore = (currentDay - 1) / DaysInBlock * DaysInBlock;
        currentRewardDay = currentDay - daysBefore;
        int today = currentRewardDay - (claimedToday ? 1 : 0) - (claimedTomorrow ? 1 : 0);
        for (int i = 0; i < dailyRewardElements.Length; i++)
        {
            int distance = i + 1 - today;
            (DailyRewardElement.StateType state, bool isClaimed) = distance switch
            {
                < 0 => (DailyRewardElement.StateType.Claimed, true),
                0 => (DailyRewardElement.StateType.Today, claimedToday),
                1 => (DailyRewardElement.StateType.Tomorrow, claimedTomorrow),
                _ => (DailyRewardElement.StateType.NotReached, false),
            };
            dailyRewardElements[i].InitElement(daysBefore + i + 1, state, isClaimed, canClaim: distance == 0 && !claimedToday, Progress.GetDailyReward(i));
        }

        _isVideoReady = _video is { isRewardedVideoReady: true };
        bool canTakeNextDay = claimedToday && !claimedTomorrow && _isVideoReady;
        claimDoubleButton.Object.SetActive(!claimedToday && _isVideoReady);
        claimNextDayButton.Object.SetActive(canTakeNextDay);
        timeTillResetButton.SetActive(claimedToday && !canTakeNextDay);
        Hint.SetActive(!claimedToday && !_isVideoReady);
    }

    /// <summary>Claims the current reward.</summary>
    public async Task ClaimButton()
    {
        if (_isClaiming || (claimedToday && claimedTomorrow))
            return;
        if (IsClicksDisabled(nameof(ClaimButton), out ClicksDeactivator releaser))
            return;
        using (releaser)
        {
            await Task.Yield();
            await Claim(AnalyticsEvents.DailyRewards.RewardClaimed, factor: 1, canDouble: true);
        }
    }

    public Task DoubleClaimButton() => AskForVideo(nameof(DoubleClaimButton), DoubleClaimVideoWatchedHandle);

    public Task NextDayClaimButton() => AskForVideo(nameof(NextDayClaimButton), NextDayClaimVideoWatchedHandle);

    public Task DoubleClaimVideoWatchedHandle(bool isResult) => VideoWatched(isResult, AnalyticsEvents.DailyRewards.RewardClaimedByAds, factor: 2);

    public Task NextDayClaimVideoWatchedHandle(bool isResult) => VideoWatched(isResult, _ => AnalyticsEvents.DailyRewards.dr_next_day_reward(), factor: 1);

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        InitDailyRewards();
        claimDoubleButton.Clicked += () => DoubleClaimButton().Forget(this);
        claimNextDayButton.Clicked += () => NextDayClaimButton().Forget(this);
    }

    protected override void OnUpdate()
    {
        bool isNewDay = claimedToday && DeviceClock.IsDailyRewardReset();
        if (isNewDay || _isVideoReady != _video is { isRewardedVideoReady: true })
            InitDailyRewards();
        else if (claimedToday)
            resetTimeText.SetTime(DeviceClock.GetSecondsLeftTillNextDay(), withHours: true);
    }

    private static Button BuildVideoButton(Image panel, string text)
    {
        Button button = panel.Button($"<sprite=0> {text}", style: Theme.Number).At(Side.Bottom, 0, 36, 560, 92);
        button.Object.GetInChildren<Label>()!.Pictures = [Icons.Film];
        return button;
    }

    private async Task AskForVideo(string key, Func<bool, Task> handle)
    {
        if (IsClicksDisabled(key, out ClicksDeactivator releaser))
            return;
        using (releaser)
        {
            await Task.Yield();
            SetVideoButtonsUsable(false);
            _video?.ShowRewardedVideoWithCallback(this, isResult => handle(isResult).Forget(this));
        }
    }

    private async Task VideoWatched(bool isResult, Action<int> report, int factor)
    {
        SetVideoButtonsUsable(true);
        if (isResult && !_isClaiming && !(claimedToday && claimedTomorrow))
            await Claim(report, factor, canDouble: false);
    }

    private async Task Claim(Action<int> report, int factor, bool canDouble)
    {
        SetVideoButtonsUsable(false);
        try
        {
            ItemReward reward = Progress.GetDailyReward(currentRewardDay - 1);
            report(currentRewardDay);
            DateTime time = Clock.LocalDate;        // the reward may be shown until after midnight
            _isClaiming = true;
            await RewardPanel.Give(reward.Type, reward.CurrentAmount.Times(factor), canDouble, onDoubled: AnalyticsEvents.DailyRewards.RewardDoubled, onPaid: () => MarkAsClaimed(time));
        }
        finally
        {
            SetVideoButtonsUsable(true);
        }
    }

    /// <summary>Called in the frame of the payment, so that a save contains both or neither.</summary>
    private void MarkAsClaimed(DateTime time)
    {
        _isClaiming = false;
        DeviceClock.lastDRClaim = time;
        Progress.DailyRewardClaimed();
        if (this.Exists())
            InitDailyRewards();
    }

    private void SetVideoButtonsUsable(bool isUsable)
    {
        claimDoubleButton.IsInteractable = isUsable;
        claimNextDayButton.IsInteractable = isUsable;
    }

    [Inject] private void Construct(IRewardedVideo? video) => _video = video;
}
