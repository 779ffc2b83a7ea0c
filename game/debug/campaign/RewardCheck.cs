/// <summary>Checks that a battle's gold is paid once, and that no day gives more than two daily rewards.</summary>
public sealed class RewardCheck
{
    private const int BonusFactor = 4, DailyRewardsPerDay = 2;

    private EndGamePanel? _panel;
    private bool _isInBattle;
    private decimal _goldBefore;
    private int _reward;
    private int _leastReward;       // kills in the frame in which the panel opens may count or not
    private DateTime _date;
    private int _dayBefore;

    private static ProgressManager Progress => ProgressManager.Instance;

    /// <summary>Called after each frame.</summary>
    public void Update()
    {
        bool isInBattle = ResourceManager.Instance.Exists();
        if (isInBattle && !_isInBattle)
            (_panel, _goldBefore, _reward, _leastReward) = (null, Progress.GetPlayerCoins(), 0, 0);
        else if (!isInBattle && _isInBattle)
            CheckGold();
        _isInBattle = isInBattle;
        if (isInBattle && _panel is null)
            WaitForPanel();
        CheckDay();
    }

    /// <summary>Called when the program has been closed.</summary>
    public void Close()
    {
        if (!_isInBattle)
            return;
        if (_panel is null)
            WaitForPanel();
        CheckGold();
        _isInBattle = false;
    }

    private void WaitForPanel()
    {
        int reward = ResourceManager.Instance?.FinalGoldReward ?? 0;
        if (ResourceManager.Instance is { endPanel.Object.IsActive: true } resources)
        {
            _panel = resources.endPanel;
            _reward = reward;
        }
        else
        {
            _leastReward = reward;
        }
    }

    private void CheckGold()
    {
        decimal paid = Progress.GetPlayerCoins() - _goldBefore;
        bool isRight = _panel is null ? paid == 0 : (paid >= _leastReward && paid <= _reward) || (paid >= _leastReward * BonusFactor && paid <= _reward * BonusFactor);
        if (!isRight)
            throw new CheckFailedException($"A battle with a reward of {_leastReward} to {_reward} gold has paid {paid}{(_panel is null ? " without an end" : "")}.");
    }

    private void CheckDay()
    {
        if (!Progress.Exists())
            return;
        DateTime date = Game.Current.Clock.LocalDate.Date;
        int day = Progress.GetDailyRewardCurrentDay();
        if (date != _date)
            (_date, _dayBefore) = (date, day);
        else if (day - _dayBefore > DailyRewardsPerDay)
            throw new CheckFailedException($"{day - _dayBefore} daily rewards were given on one day.");
    }
}
