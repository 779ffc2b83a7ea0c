namespace Orvane.Duskmere.Inventory;

/// <summary>Amount of one currency.</summary>
public sealed class Currency : ObservablePropertiesContainer
{
    public Currency(CurrencyType type) : base(type.ToString(), type.ToString())
    {
        CurrencyType = type;
        Add(new EncryptedProperty_Decimal("A", nameof(Amount), 0));
    }

    public CurrencyType CurrencyType { get; }
    public IObservableProperty<decimal> Amount => Get<decimal>("A");
}
