public sealed class ItemReward
{
    public enum RewardType
    {
        Gold = 0,
        Crystal = 1,
    }

    public Picture? RewardIcon { get; init; }
    public RewardType Type { get; init; }

    /// <summary>Amount at wave 1.</summary>
    public int Amount { get; init; }

    /// <summary>Amount at the current wave. Only gold grows.</summary>
    public int CurrentAmount => Type == RewardType.Gold ? Amount.ScaleGold() : Amount;
}
