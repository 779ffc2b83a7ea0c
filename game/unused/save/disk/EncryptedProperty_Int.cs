/*
 * Closes the generic encrypted property over int and adds no members.
 */
namespace Orvane.Core.Storage;

public sealed class EncryptedProperty_Int(string key, string debugKey, int defaultValue) : EncryptedProperty<int>(key, debugKey, defaultValue);
