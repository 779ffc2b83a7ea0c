using System.Globalization;
using System.Text.Encodings.Web;
using System.Text.Json;

namespace Orvane.Core.Storage;

/// <summary>Text format of all values in saves. A change makes existing saves unreadable.</summary>
public sealed class ValueTextSerializer : ISerializer
{
    private static readonly JsonSerializerOptions s_json = new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    public string Serialize(object? value) => value switch
    {
        null => "",
        float number => number.ToString("G7", CultureInfo.InvariantCulture),
        IConvertible scalar => scalar.ToString(CultureInfo.InvariantCulture),
        TimeSpan span => span.ToString(),
        IEquitableEnum choice => $"{{\"v\":{choice.Number}}}",
        _ => JsonSerializer.Serialize(value, value.GetType(), s_json),
    };

    public T? Deserialize<T>(string? stringValue)
    {
        try
        {
            return (T?)Deserialize(typeof(T), stringValue);
        }
        catch (Exception)
        {
            return default;
        }
    }

    public object? Deserialize(Type valueType, string? stringValue)
    {
        string text = stringValue ?? "";
        if (valueType.IsEnum)
            return Enum.Parse(valueType, text, ignoreCase: true);
        if (valueType == typeof(TimeSpan))
            return TimeSpan.Parse(text, CultureInfo.InvariantCulture);
        if (valueType == typeof(DateTime) && string.IsNullOrWhiteSpace(text))
            return DateTime.MinValue;
        if (valueType.IsAssignableTo(typeof(IEquitableEnum)))
            return ReadChoice((IEquitableEnum)Activator.CreateInstance(valueType)!, text);
        object? value = valueType.IsAssignableTo(typeof(IConvertible))
            ? Convert.ChangeType(text, valueType, CultureInfo.InvariantCulture)
            : JsonSerializer.Deserialize(text, valueType, s_json);
        return value is float number && !float.IsFinite(number) ? throw new FormatException("It is not finite.") : value;
    }

    /// <summary>Reads an enum value. Faster than the general method, which would delay the start by 0.1 seconds.</summary>
    private static IEquitableEnum ReadChoice(IEquitableEnum first, string text)
    {
        using var document = JsonDocument.Parse(text);
        return document.RootElement.TryGetProperty("v", out JsonElement number) ? first.With(number.GetInt32()) : first;
    }
}
