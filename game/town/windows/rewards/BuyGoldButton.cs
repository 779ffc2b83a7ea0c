/// <summary>Gold pack that is sold for crystals. The amount of gold grows with the wave.</summary>
public sealed class BuyGoldButton : Component
{
    /// <summary>Shortest time between two purchases in seconds. A double click buys one pack.</summary>
    private const double Pause = 0.35;

    private double _nextPurchase;

    public required Label amountText { get; init; }
    public required Label costText { get; init; }
    public required Button button { get; init; }

    /// <summary>Gold at wave 1.</summary>
    public required int goldAmount { get; init; }

    public required int crystalsCost { get; init; }

    public int CurrentGoldAmount => goldAmount.ScaleGold();

    public void UpdateAmounts()
    {
        amountText.Text = ItemReward.RewardType.Gold.FormatAmount(CurrentGoldAmount);
        costText.Text = $"<sprite=0>{crystalsCost}";
    }

    protected override void OnFirstFrame()
    {
        UpdateAmounts();
        CrystalShopPanel shop = Object.GetInParents<CrystalShopPanel>()!;
        button.Clicked += () =>
        {
            if (Clock.RealNow < _nextPurchase)
                return;
            _nextPurchase = Clock.RealNow + Pause;
            shop.BuyGold(CurrentGoldAmount, crystalsCost);
        };
    }
}
