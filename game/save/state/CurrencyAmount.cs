namespace Orvane.Duskmere.Inventory;

/// <summary>A price or a reward.</summary>
public readonly record struct CurrencyAmount(CurrencyType Currency, int Amount);
