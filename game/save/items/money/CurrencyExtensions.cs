/// <summary>Payments with the player's wallet.</summary>
/// <remarks>Amounts of gold are rounded as displayed, both prices and balance: 12.35k is exactly 12 350.</remarks>
public static class CurrencyExtensions
{
    private static SignalBus? s_signalBus;

    static CurrencyExtensions() => Statics.ResetWith(() => s_signalBus = null);

    public static void Initialize(SignalBus? signalBus) => s_signalBus = signalBus;

    public static bool IsEnoughCurrency(this CurrenciesContainer wallet, CurrencyAmount price) =>
        wallet[price.Currency].IsEnoughCurrency(price.Amount);

    public static bool IsEnoughCurrency(this Currency account, decimal amount) =>
        account.Payable(account.Amount.Value) >= account.Payable(amount);

    /// <summary>Returns whether the wallet contains an amount. If not, fires <see cref="Signal_NoMoney"/>.</summary>
    public static bool IsEnoughCurrencyWithSignal(this CurrenciesContainer wallet, CurrencyAmount price)
    {
        if (wallet.IsEnoughCurrency(price))
            return true;
        s_signalBus?.Fire(new Signal_NoMoney(wallet, price));
        return false;
    }

    /// <summary>Like <see cref="TrySpendCurrency"/>. Without enough money, fires <see cref="Signal_NoMoney"/>.</summary>
    public static bool TrySpendCurrencyWithSignal(this CurrenciesContainer wallet, CurrencyAmount price) =>
        wallet.IsEnoughCurrencyWithSignal(price) && wallet[price.Currency].TrySpendCurrency(price.Amount);

    /// <returns>False without enough money. Nothing is paid then.</returns>
    public static bool TrySpendCurrency(this Currency account, decimal amount)
    {
        bool isEnough = account.IsEnoughCurrency(amount);
        if (isEnough)
            account.Amount.Value = account.Payable(account.Amount.Value) - account.Payable(amount);
        return isEnough;
    }

    private static decimal Payable(this Currency account, decimal amount) =>
        account.CurrencyType == CurrencyType.Gold ? FormattingNumbers.FormatCompactExtended(amount).RoundedValue : amount;
}
