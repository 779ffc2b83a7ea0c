/// <summary>Daily rewards and supplies. The amount of gold grows with the wave.</summary>
public static class Gifts
{
    public static ItemReward[] Daily() => [Gold(200), Crystals(5), Gold(300), Crystals(8), Gold(400), Crystals(10), Gold(600), Crystals(12), Gold(800), Crystals(25)];
    public static ItemReward[] Supplies() => [Gold(100), Crystals(5), Gold(200), Crystals(10), Gold(400)];

    private static ItemReward Gold(int amount) => new() { RewardIcon = Icons.Gold, Type = ItemReward.RewardType.Gold, Amount = amount };

    private static ItemReward Crystals(int amount) => new() { RewardIcon = Icons.Crystal, Type = ItemReward.RewardType.Crystal, Amount = amount };
}
