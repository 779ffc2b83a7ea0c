namespace Orvane.Duskmere.Inventory;

/// <summary>The names are keys of the save: they never change.</summary>
public enum CurrencyType
{
    Gold = 0,
    Crystal = 1,
}
