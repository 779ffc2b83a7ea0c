/// <summary>Makes a button look disabled while its price cannot be paid. A click still opens the window about the missing money.</summary>
public sealed class PriceTag : Component
{
    public required Button Button { get; init; }
    public CurrencyAmount Price { get; set; }

    protected override void OnUpdate() =>
        Button.Style = ProgressManager.Instance.StorageContainer.Wallet.IsEnoughCurrency(Price) ? ButtonStyle.Primary : ButtonStyle.Locked;
}
