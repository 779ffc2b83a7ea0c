public sealed class Supplies
{
    public IReadOnlyList<ItemReward> Rewards { get; init; } = [];
}
