using System.Text.Json.Serialization;

namespace Orvane.Core.Storage;

/// <summary>How a choice between named things is kept: by its number, so that a thing may be renamed.</summary>
public readonly record struct EquitableEnum<T>([property: JsonPropertyName("v")] T Value) where T : struct, Enum
{
    public static implicit operator EquitableEnum<T>(T value) => new(value);

    public static implicit operator T(EquitableEnum<T> wrapped) => wrapped.Value;

    public override string ToString() => Value.ToString();
}
