public sealed class ItemReward
{
    public enum RewardType
    {
        Gold = 0,
        Crystal = 1,
    }

    public Picture? RewardIcon { get; init; }
    public RewardType Type { get; init; }

    /// <summary>Gold grows with the wave from here.</summary>
    public int Amount { get; init; }
}
