/// <summary>Sets the signal bus that payments use to report missing money.</summary>
public sealed class CurrencyExtensionsInitializer
{
    public CurrencyExtensionsInitializer(SignalBus signalBus) => CurrencyExtensions.Initialize(signalBus);
}
