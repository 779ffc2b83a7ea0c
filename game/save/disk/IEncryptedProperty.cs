namespace Orvane.Core.Storage;

/// <summary>Any <see cref="EncryptedProperty{T}"/>.</summary>
internal interface IEncryptedProperty
{
    /// <exception cref="FormatException">The text cannot be deciphered.</exception>
    void Check(string encoded);
}
