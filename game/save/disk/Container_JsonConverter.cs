using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Orvane.Core.Storage;

/// <summary>Exports the progress as JSON and imports it. Values of this machine are left out.</summary>
public sealed class Container_JsonConverter(ISerializer serializer)
{
    private static readonly JsonSerializerOptions s_json = new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    public string ToJson(IContainer container)
    {
        var json = new JsonObject();
        Write(container, json);
        return json.ToJsonString(s_json);
    }

    /// <summary>Imports all values that exist in the tree. If one of them cannot be read, nothing changes.</summary>
    /// <remarks>Does nothing if the text is not JSON. An exception in a handler of a value is logged, so that the import is always complete.</remarks>
    public void FromJsonOverride(IContainer container, string? jsonString)
    {
        List<(IObservableProperty Property, object? Value)> values = [];
        Read(container, GetFromJson(jsonString), values);
        foreach ((IObservableProperty property, object? value) in values)
            Game.Current.Log.Guard($"After importing {property.Path}", () => property.Value = value);
    }

    /// <summary>Returns null if the text is not JSON.</summary>
    public JsonNode? GetFromJson(string? jsonString)
    {
        try
        {
            return JsonNode.Parse(jsonString ?? "");
        }
        catch (JsonException)
        {
            return null;
        }
    }

    private static IEnumerable<IObservableProperty> PropertiesOf(IContainer container) =>
        container.ShallowQuery<IObservableProperty>().Where(property => !property.HasSkipCloudStorageTag());

    private static IEnumerable<IContainer> ContainersOf(IContainer container) =>
        container.ShallowQuery<IContainer>().Where(inner => !inner.HasSkipCloudStorageForAllContainerTag());

    private void Write(IContainer container, JsonObject json)
    {
        if (container is ITreeElement element)
        {
            var own = new JsonObject();
            json.Add(element.Key, own);
            json = own;
        }
        foreach (IObservableProperty property in PropertiesOf(container))
            json.Add(property.Key, serializer.Serialize(property.Value));
        foreach (IContainer inner in ContainersOf(container))
            Write(inner, json);
    }

    private void Read(IContainer container, JsonNode? json, List<(IObservableProperty, object?)> values)
    {
        if (container is ITreeElement element)
            json = (json as JsonObject)?[element.Key];
        if (json is null)
            return;
        JsonObject members = json as JsonObject ?? throw new FormatException($"\"{json}\" is not a JSON object.");
        foreach (IObservableProperty property in PropertiesOf(container))
        {
            if (!members.TryGetPropertyValue(property.Key, out JsonNode? text))
                continue;
            if (text is not JsonValue value)
                throw new FormatException($"{property.Path} has no value.");
            object? read = serializer.Deserialize(property.ValueType, value.ToString());
            if (container is IEncryptedProperty amount)
                amount.Check((string)read!);
            values.Add((property, read));
        }
        foreach (IContainer inner in ContainersOf(container))
            Read(inner, members, values);
    }
}
