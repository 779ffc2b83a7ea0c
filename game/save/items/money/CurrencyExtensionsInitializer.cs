/// <summary>Tells the payments where to report a lack of money.</summary>
public sealed class CurrencyExtensionsInitializer
{
    public CurrencyExtensionsInitializer(SignalBus signalBus) => CurrencyExtensions.Initialize(signalBus);
}
