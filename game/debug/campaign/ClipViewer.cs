/// <summary>Collects rewards, watches clips for more, and counts what the clips have paid.</summary>
/// <param name="hand">Hand of the player.</param>
/// <param name="watchesClips">False: watches none.</param>
public sealed class ClipViewer(PlayerHand hand, bool watchesClips)
{
    public bool WatchesClips => watchesClips;

    public Money Paid { get; private set; }

    public static Money Held => new(ProgressManager.Instance.GetPlayerCoins(), ProgressManager.Instance.GetPlayerCrystals());

    /// <summary>True if a clip is available.</summary>
    public bool CanWatch => watchesClips && AdManager.IsRewardedVideoReady && DeviceTimeManager.Instance.isReadyForAD();

    /// <summary>Collects the reward in the reward window, which is about to open. Doubles it if possible.</summary>
    /// <param name="isForClip">True: the reward itself was already paid for a clip.</param>
    public void TakeReward(bool isForClip = false)
    {
        RewardPanel window = hand.WaitForWindow(WindowHandlers.DoubleReward);
        Money before = Held;
        Button? twice = watchesClips ? Array.Find([window.goldDoubleButton, window.gemsDoubleButton], button => button.Object.IsActive) : null;
        if (twice is null)
        {
            hand.Click(window.okButton.Object.IsActive ? window.okButton : window.noThanksButton, wait: 1.5f);
        }
        else
        {
            Watch(twice);
            hand.Click(hand.WaitForWindow(WindowHandlers.FinalReward).OKButton, wait: 1.5f);
        }
        Paid += (Held - before) * (isForClip ? 1 : twice is null ? 0 : 0.5m);
    }

    /// <summary>Watches the clip that a button starts.</summary>
    public void Watch(Button button)
    {
        int watched = AdManager.RewardedAdsWatched;
        hand.Click(button);
        hand.WaitFor(() => AdManager.RewardedAdsWatched > watched, "the end of a clip");
        hand.WaitFor(() => AdManager.IsRewardedVideoReady, "the next clip");
    }

    /// <summary>Counts a reward that was paid for a clip without a reward window.</summary>
    public void Count(Money reward) => Paid += reward;
}
