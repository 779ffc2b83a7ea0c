using System.Globalization;
using System.Text;
using System.Text.Json;

namespace Orvane.PluginsIntegration.MobilePlatforms.Device;

/// <summary>Content of a copy's file.</summary>
internal sealed record SavedGameFile(TimeSpan PlayedTime, string Description, byte[] Content)
{
    private static readonly JsonSerializerOptions s_json = new(JsonSerializerDefaults.Web) { RespectRequiredConstructorParameters = true, RespectNullableAnnotations = true };

    public static SavedGameFile Of(string text, TimeSpan playedTime, DateTime date) =>
        new(playedTime, $"{date.ToString(CultureInfo.InvariantCulture)}: description", Encoding.Unicode.GetBytes(text));

    /// <summary>Returns null for an invalid text.</summary>
    public static SavedGameFile? Parse(string text)
    {
        try
        {
            return JsonSerializer.Deserialize<SavedGameFile>(text, s_json);
        }
        catch (JsonException)
        {
            return null;
        }
    }

    public string ReadText() => Encoding.Unicode.GetString(Content);

    public override string ToString() => JsonSerializer.Serialize(this, s_json);
}
