namespace Orvane.Duskmere.Inventory;

/// <summary>Price or reward.</summary>
public readonly record struct CurrencyAmount(CurrencyType Currency, int Amount);
