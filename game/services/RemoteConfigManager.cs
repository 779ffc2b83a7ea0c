// Stand-in until the outside services exist
public static class RemoteConfigManager
{
    public static bool Loaded => true;

    public static int GetInt(string key, int defaultValue) => defaultValue;

    public static T GetEnum<T>(string key, T defaultValue) where T : struct, Enum => defaultValue;
}
