using System.Globalization;

/// <summary>Typed access to the remote configuration. Returns the default for a missing or invalid value.</summary>
public sealed class RemoteConfigManager : BackendComponent
{
    static RemoteConfigManager() => Statics.ResetWith(() => Loaded = false);

    /// <summary>True if the last fetch succeeded.</summary>
    public static bool Loaded { get; set; }

    public static string GetString(string key, string defaultValue = "") => Find(key) ?? defaultValue;

    public static bool GetBool(string key, bool defaultValue = false) => bool.TryParse(Find(key), out bool value) ? value : defaultValue;

    public static int GetInt(string key, int defaultValue = 0) => int.TryParse(Find(key), CultureInfo.InvariantCulture, out int value) ? value : defaultValue;

    public static float GetFloat(string key, float defaultValue = 0) => float.TryParse(Find(key), CultureInfo.InvariantCulture, out float value) ? value : defaultValue;

    public static T GetEnum<T>(string key, T defaultValue = default) where T : struct, Enum =>
        Enum.TryParse(Find(key), ignoreCase: true, out T value) && Enum.IsDefined(value) ? value : defaultValue;

    public override void FetchCompleteHandle(bool isSuccess) => Loaded = isSuccess;

    private static string? Find(string key) => BackendComponents.RemoteConfig?.Find(key);
}
