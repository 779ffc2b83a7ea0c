namespace Orvane.Core.Storage;

public sealed class EncryptedProperty_Decimal(string key, string debugKey, int defaultValue) : EncryptedProperty<decimal>(key, debugKey, defaultValue);
