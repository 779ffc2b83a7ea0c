namespace Orvane.Core.Storage;

/// <summary>Non-generic access to an <see cref="EncryptedProperty{T}"/>.</summary>
internal interface IEncryptedProperty
{
    /// <exception cref="FormatException">The text cannot be decrypted.</exception>
    void Check(string encoded);
}
