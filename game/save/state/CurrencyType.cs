namespace Orvane.Duskmere.Inventory;

/// <summary>Currencies. The names are keys in saves and must never change.</summary>
public enum CurrencyType
{
    Gold = 0,
    Crystal = 1,
}
