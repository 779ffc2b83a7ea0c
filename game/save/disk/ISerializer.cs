namespace Orvane.Core.Storage;

/// <summary>Turns values into text and back.</summary>
public interface ISerializer
{
    string Serialize(object? value);

    /// <summary>The type's default when the text cannot be read.</summary>
    T? Deserialize<T>(string? stringValue);

    object? Deserialize(Type valueType, string? stringValue);
}
