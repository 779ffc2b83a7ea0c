public sealed class DailyRewards
{
    public IReadOnlyList<ItemReward> Rewards { get; init; } = [];
}
