/*
 * Closes the generic encrypted property over float and adds no members.
 */
namespace Orvane.Core.Storage;

public sealed class EncryptedProperty_Float(string key, string debugKey, float defaultValue) : EncryptedProperty<float>(key, debugKey, defaultValue);
