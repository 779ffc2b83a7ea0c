/// <summary>Fired when the player does not have enough money for a payment.</summary>
public readonly record struct Signal_NoMoney(CurrenciesContainer Wallet, CurrencyAmount RequestedCurrencyAmount);
