/// <summary>Shows the result and the rewards of a battle.</summary>
/// <remarks>The rewards are in the wallet as soon as they are shown, so that nothing can take them back. The counters show them when the player leaves.</remarks>
public sealed class EndGamePanel : Component
{
    private const float Delay = 0.4f, DeclineDelay = 0.7f, FlightTime = 1;
    private const int GoldThreshold = 50, BonusFactor = 3;

    /// <summary>Parent of the flying coins. Drawn above everything else.</summary>
    public required SceneObject parentPanel { get; init; }

    public required SceneObject SignPanel { get; init; }
    public required SceneObject rewardsPanel { get; init; }

    /// <summary>Dims the battlefield.</summary>
    public required Graphic Veil { get; init; }

    public required PopUpAnimation Window { get; init; }

    /// <summary>Light behind the panel.</summary>
    public required PopUpAnimation VictoryLight { get; init; }

    public required PopUpAnimation DefeatLight { get; init; }
    public required Template victorySignPrefab { get; init; }
    public required Template defeatSignPrefab { get; init; }
    public required Template goldRewardPrefab { get; init; }
    public required Template crystalRewardPrefab { get; init; }
    public required Template flyingCoinPrefab { get; init; }
    public required Button continueButton { get; init; }
    public required Button watchButton { get; init; }
    public required Button xButton { get; init; }
    public required Button getButton { get; init; }
    public required Image coin { get; init; }
    public required Image gem { get; init; }

    private enum Stage { Shown, Offered, Answered, Leaving }

    private ISceneLoader _sceneLoader = null!;
    private LevelData? _levelData;
    private IRewardedVideo? _video;
    private Prize[] _prizes = [];
    private int _gold;
    private int _crystal;
    private bool _isVictory;
    private bool _isBonusEarned;
    private Stage _stage;

    private bool CanOffer => _prizes.Length > 0 && !BattleRules.NoVideoOffer.IsActive && _video is { isRewardedVideoReady: true } && DeviceTimeManager.Instance.isReadyForAD();

    [Inject]
    private void Construct(ISceneLoader sceneLoader, LevelData? levelData, IRewardedVideo? video) =>
        (_sceneLoader, _levelData, _video) = (sceneLoader, levelData, video);

    public void Init(int wave, bool victory, int gold, int crystals)
    {
        (_isVictory, _gold, _crystal) = (victory, gold, crystals);
        Veil.Color = Color.White.Fade(0);
        Veil.TweenAlpha(1, Delay).OnRealTime();
        Window.PopIN(Delay / 2);
        (victory ? VictoryLight : DefeatLight).PopIN(Delay * 2);

        SceneObject sign = (victory ? victorySignPrefab : defeatSignPrefab).Instantiate(SignPanel);
        sign.Get<VictorySign>()?.Init(wave, _levelData);
        sign.Get<DefeatSign>()?.Init(wave, _levelData);
        sign.Get<PopUpAnimation>()!.PopIN(Delay / 2);

        Prize[] all = [new(gold, goldRewardPrefab, coin, gold > GoldThreshold), new(crystals, crystalRewardPrefab, gem, true)];
        _prizes = [.. all.Where(prize => prize.Amount >= 1)];
        float time = Delay;
        foreach (Prize prize in _prizes)
        {
            EndReward row = prize.Row = AddRow(prize);
            After(time, () => row.Pop.PopIN(Delay / 2));
            After(time + (Delay / 2), () => row.Init(prize.Amount, isBonus: false));
            time += Delay;
        }
        After(time, () => Pop(continueButton).PopIN(Delay / 2));
        LastWaveProgressReward.LevelCompleted(gold);
        Pay(factor: 1);
    }

    public void ContinueButton()
    {
        if (_stage != Stage.Shown)
            return;
        if (CanOffer)
            Offer();
        else
            Leave(continueButton);
    }

    public void WatchVideo()
    {
        if (_stage == Stage.Offered && DeviceTimeManager.Instance.isReadyForAD())
            _video!.ShowRewardedVideoWithCallback(this, VideoWatched);
    }

    /// <summary>Handles the end of a rewarded video. The wait for the next one starts even if it failed.</summary>
    public void VideoWatched(bool isResult)
    {
        DeviceTimeManager.Instance.RewardAdWatched();
        if (isResult && _isVictory)
            AnalyticsEvents.AdsInLevel.double_reward_win_1();
        else if (isResult)
            AnalyticsEvents.AdsInLevel.double_reward_lose_1();
        Answer(isResult);
    }

    public void XButton() => Answer(isEarned: false);

    public void GetButton()
    {
        if (_stage == Stage.Answered)
            Leave(getButton);
    }

    protected override void OnCreated()
    {
        continueButton.Clicked += ContinueButton;
        watchButton.Clicked += WatchVideo;
        xButton.Clicked += XButton;
        getButton.Clicked += GetButton;
    }

    private static PopUpAnimation Pop(Button button) => button.Object.Get<PopUpAnimation>()!;

    private void After(float seconds, Action action) => Game.Current.Tweens.Call(this, seconds, action).OnRealTime();

    private EndReward AddRow(Prize prize) => prize.Template.Instantiate(rewardsPanel).Get<EndReward>()!;

    private void Offer()
    {
        _stage = Stage.Offered;
        continueButton.Object.SetActive(false);
        Pop(watchButton).PopIN(Delay);
        xButton.Object.SetActive(true);
        After(DeclineDelay, () =>
        {
            if (_stage == Stage.Offered)
                Pop(xButton).PopIN(Delay);
        });
        foreach (Prize prize in _prizes.Where(prize => prize.HasBonusRow))
        {
            prize.Row.Object.SetActive(false);
            prize.BonusRow = AddRow(prize);
            prize.BonusRow.Object.SetSiblingIndex(rewardsPanel.Children.ToList().IndexOf(prize.Row.Object) + 1);
            prize.BonusRow.Init(prize.Amount * BonusFactor, isBonus: true);
            prize.BonusRow.Pop.PopIN(Delay / 2);
        }
    }

    /// <summary>Ends the offer. Only the first call has an effect.</summary>
    private void Answer(bool isEarned)
    {
        if (_stage != Stage.Offered)
            return;
        (_stage, _isBonusEarned) = (Stage.Answered, isEarned);
        if (isEarned)
            Pay(BonusFactor);
        foreach (Prize prize in _prizes)
        {
            prize.Row.Pop.PopIN(Delay / 2);
            prize.BonusRow?.Object.SetActive(isEarned);
        }
        watchButton.Object.SetActive(false);
        xButton.Object.SetActive(false);
        Pop(getButton).PopIN(isEarned ? Delay / 2 : Delay);
    }

    private void Leave(Button pressed)
    {
        _stage = Stage.Leaving;
        Pop(pressed).PopOUT(Delay);
        PlayerResources.Instance!.ShowHidden();
        foreach (Prize prize in _prizes)
        {
            Fly(prize.Row, prize.Counter);
            if (_isBonusEarned && prize.BonusRow is not null)
                Fly(prize.BonusRow, prize.Counter);
        }
        After(0.1f + (_prizes.Length > 0 ? FlightTime : 0), () => _sceneLoader.LeaveBattle(_levelData));
    }

    private void Pay(int factor)
    {
        PlayerResources.Instance!.AddHidden((decimal)_gold * factor, (decimal)_crystal * factor);
        LocalStorage.SaveSoon();
    }

    private void Fly(EndReward row, Image counter) => FlyingCoin.Burst(flyingCoinPrefab, row.Icon.Transform.Position, counter, parentPanel, FlightTime);

    /// <summary>Earned amount of one currency, and the rows that show it.</summary>
    private sealed record Prize(int Amount, Template Template, Image Counter, bool HasBonusRow)
    {
        public EndReward Row { get; set; } = null!;
        public EndReward? BonusRow { get; set; }
    }
}
