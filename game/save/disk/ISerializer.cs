namespace Orvane.Core.Storage;

/// <summary>Converts values to text and back.</summary>
public interface ISerializer
{
    string Serialize(object? value);

    /// <summary>Returns the type's default for an unreadable text.</summary>
    T? Deserialize<T>(string? stringValue);

    object? Deserialize(Type valueType, string? stringValue);
}
