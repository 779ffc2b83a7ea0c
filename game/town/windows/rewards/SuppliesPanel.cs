/// <summary>Panel with the next supply.</summary>
public sealed class SuppliesPanel : Component
{
    public required Image rewardImage { get; init; }
    public required Label rewardAmountText { get; init; }
    public required Label rewardInfoText { get; init; }

    public void SetReward(ItemReward reward)
    {
        rewardImage.Picture = reward.RewardIcon;
        rewardAmountText.Text = reward.Type.FormatAmount(reward.CurrentAmount);
        bool isGold = reward.Type == ItemReward.RewardType.Gold;
        rewardAmountText.Style = rewardAmountText.Style with { Color = isGold ? ResourceColors.Gold : ResourceColors.Crystal };
        rewardInfoText.Text = isGold ? "Some Gold" : "Some Crystals";
    }
}
