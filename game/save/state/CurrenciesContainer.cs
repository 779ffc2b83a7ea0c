namespace Orvane.Duskmere.Inventory;

/// <summary>The player's money.</summary>
public sealed class CurrenciesContainer : ItemsContainer<Currency>
{
    public CurrenciesContainer(string key, string debugKey) : base(key, debugKey, _ => throw new NotSupportedException(), [])
    {
        foreach (CurrencyType type in Enum.GetValues<CurrencyType>())
            Add(new Currency(type));
    }

    public Currency this[CurrencyType type] => this[type.ToString()];
}
