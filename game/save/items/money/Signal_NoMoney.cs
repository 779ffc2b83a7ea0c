/// <summary>The player wanted to pay more than there is.</summary>
public readonly record struct Signal_NoMoney(CurrenciesContainer Wallet, CurrencyAmount RequestedCurrencyAmount);
