public sealed class ItemReward
{
    public enum RewardType
    {
        Gold = 0,
        Crystal = 1,
    }

    public Picture? RewardIcon { get; init; }
    public RewardType Type { get; init; }

    /// <summary>At the first wave.</summary>
    public int Amount { get; init; }

    /// <summary>What the player gets just now: gold grows with the wave.</summary>
    public int CurrentAmount => Type == RewardType.Gold ? Amount.ScaleGold() : Amount;
}
