/// <summary>Daily rewards and supplies. The amount of gold grows with the wave.</summary>
public static class Gifts
{
    public static ItemReward[] Daily() => [Gold(500), Crystals(10), Gold(750), Crystals(15), Gold(1000), Crystals(20), Gold(1500), Crystals(25), Gold(2000), Crystals(50)];
    public static ItemReward[] Supplies() => [Gold(300), Crystals(5), Gold(500), Crystals(10), Gold(1000)];

    private static ItemReward Gold(int amount) => new() { RewardIcon = Icons.Gold, Type = ItemReward.RewardType.Gold, Amount = amount };

    private static ItemReward Crystals(int amount) => new() { RewardIcon = Icons.Crystal, Type = ItemReward.RewardType.Crystal, Amount = amount };
}
