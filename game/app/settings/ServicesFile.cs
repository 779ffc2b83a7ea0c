using System.Text.Json;

/// <summary>Settings of the services: keys and texts from services.json in the data folder. The file is optional.</summary>
public static class ServicesFile
{
    public const string Name = "services.json";

    private static readonly JsonSerializerOptions s_json = new() { AllowTrailingCommas = true, ReadCommentHandling = JsonCommentHandling.Skip };

    private static IReadOnlyDictionary<string, string>? s_values;

    static ServicesFile() => Statics.ResetWith(() => s_values = null);

    /// <summary>Values from the last time that the file was read. Can be replaced by developer scenes and tests.</summary>
    public static IReadOnlyDictionary<string, string> Values
    {
        get
        {
            if (s_values is null)
            {
                s_values = new Dictionary<string, string>();
                try
                {
                    Read();
                }
                catch (Exception exception)
                {
                    Game.Current.Log.Warning($"{Name} cannot be read: {exception.Message}");
                }
            }
            return s_values;
        }
        set => s_values = value;
    }

    /// <summary>Returns an empty text if the key is missing.</summary>
    public static string Get(string key) => Values.GetValueOrDefault(key, "");

    /// <summary>Reads the file again. Throws if it cannot be read, and then keeps the previous values.</summary>
    public static IReadOnlyDictionary<string, string> Read()
    {
        IFolder folder = Game.Current.Preferences.Folder;
        Dictionary<string, JsonElement>? pairs = folder.Has(Name) ? JsonSerializer.Deserialize<Dictionary<string, JsonElement>>(folder.Read(Name), s_json) : null;
        return s_values = (pairs ?? []).ToDictionary(pair => pair.Key, pair => pair.Value.ToString());
    }
}
