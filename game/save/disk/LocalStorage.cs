using System.Globalization;
using System.Text;

/// <summary>The player's save: a text for each value, held in memory, and written as a whole at a few moments.</summary>
/// <remarks>These are: a scene has been loaded, the window loses the focus or closes, and some seconds after a change.</remarks>
public static class LocalStorage
{
    public const string SaveDataName = "SaveData";

    /// <summary>How long a change may wait. A crash costs no more than this.</summary>
    private const float LongestWait = 10;

    private static OrderedDictionary<string, string> s_stringsDict = [];
    private static double s_nextSave = double.PositiveInfinity;

    static LocalStorage() => Statics.ResetWith(() =>
    {
        s_stringsDict = [];
        (IsInited, UnsavedSince, s_nextSave) = (false, null, double.PositiveInfinity);
        Loaded = ForceSaved = null;
    });

    /// <summary>The save was replaced by another one.</summary>
    public static event Action? Loaded;

    public static event Action? ForceSaved;

    public static bool IsInited { get; private set; }

    /// <summary>When the first change was made that no save has written. None when all is saved.</summary>
    public static DateTime? UnsavedSince { get; private set; }

    /// <summary>Reads the save. Comes before the first scene.</summary>
    public static void Init()
    {
        if (IsInited)
            return;
        IsInited = true;
        LoadData();

        Game game = Game.Current;
        game.Window.Closed += OnClosed;
        game.Window.FocusChanged += AppFocus;
        game.Scenes.Loaded += SceneLoaded;
    }

    public static void SetString(string key, string value)
    {
        Init();
        if (!SaveText.CanHold(key) || !SaveText.CanHold(value))
        {
            Game.Current.Log.Error($"A save cannot hold \"{key}\" with the value \"{value}\".");
            return;
        }
        if (s_stringsDict.TryGetValue(key, out string? old) && old == value)
            return;
        s_stringsDict[key] = value;
        NoteChange();
    }

    /// <summary>Empty when there is none.</summary>
    public static string GetString(string key)
    {
        Init();
        return s_stringsDict.GetValueOrDefault(key) ?? "";
    }

    public static bool HasKey(string key)
    {
        Init();
        return s_stringsDict.ContainsKey(key);
    }

    /// <summary>Writes everything to the disk now.</summary>
    public static void ForceSave()
    {
        Init();
        SaveData();
        SavingResult result = Game.Current.Preferences.Flush();
        SaveMessages.Report(result);
        if (result is not (SavingResult.Saved or SavingResult.SavedFromReserve))
        {
            s_nextSave = Game.Current.Clock.RealNow + LongestWait;
            return;
        }
        (UnsavedSince, s_nextSave) = (null, double.PositiveInfinity);
        Game.Current.Log.Info("Storage - ForceSave");
        Raise(ForceSaved);
    }

    /// <summary>Each frame: saves when a change has waited long enough, or the last try failed that long ago.</summary>
    public static void SaveWhenDue()
    {
        if (Game.Current.Clock.HasReachedReal(s_nextSave))
            ForceSave();
    }

    /// <summary>The text of the whole save, as it is now.</summary>
    public static string GetSavedData()
    {
        Init();
        return SaveData();
    }

    /// <summary>Replaces the whole save with a text from <see cref="GetSavedData"/>.</summary>
    /// <returns>False if the text is not a save. The current save stays unchanged then.</returns>
    public static bool LoadFrom(string? jsonData)
    {
        if (string.IsNullOrEmpty(jsonData))
            return false;
        Init();
        Log log = Game.Current.Log;
        if (SaveText.Read(jsonData, log) is not { } values)
        {
            log.Error("Something wrong in load savegame");
            return false;
        }
        log.Warning($"Loaded data hash: {TextHash.Of(jsonData)}");
        Game.Current.Preferences.SetString(SaveDataName, jsonData);
        s_stringsDict = values;
        NoteChange();
        Raise(Loaded);
        return true;
    }

    /// <summary>A dictionary as one word that survives being copied anywhere.</summary>
    public static string SerializeDictionary<TKey, TValue>(IReadOnlyDictionary<TKey, TValue>? dict) =>
        Base64Encode(dict is null ? "" : string.Join('?', dict.Select(pair => string.Create(CultureInfo.InvariantCulture, $"{pair.Key}+{pair.Value}"))));

    /// <summary>The way back, for texts and numbers.</summary>
    public static Dictionary<TKey, TValue> DeserializeDictionary<TKey, TValue>(string str) where TKey : notnull
    {
        return Base64Decode(str).Split('?', StringSplitOptions.RemoveEmptyEntries).Select(pair => pair.Split('+'))
            .ToDictionary(pair => Read<TKey>(pair[0]), pair => Read<TValue>(pair[1]));

        static T Read<T>(string text) => (T)Convert.ChangeType(text, typeof(T), CultureInfo.InvariantCulture);
    }

    public static string Base64Encode(string toBase64) => Convert.ToBase64String(Encoding.UTF8.GetBytes(toBase64));

    public static string Base64Decode(string? base64String) => Encoding.UTF8.GetString(Convert.FromBase64String(base64String ?? ""));

    private static void NoteChange()
    {
        if (UnsavedSince is not null)
            return;
        UnsavedSince = Game.Current.Clock.LocalDate;
        s_nextSave = Game.Current.Clock.RealNow + LongestWait;
    }

    private static string SaveData()
    {
        string text = SaveText.Write(s_stringsDict);
        Game.Current.Preferences.SetString(SaveDataName, text);
        return text;
    }

    private static void LoadData()
    {
        Preferences preferences = Game.Current.Preferences;
        Log log = Game.Current.Log;
        SaveMessages.Report(preferences);
        string text = preferences.GetString(SaveDataName);
        if (SaveText.Read(text, log) is { } values)
        {
            s_stringsDict = values;
            return;
        }

        PreferencesFile? older = preferences.ReadOlder();
        string? olderText = older?.Entries.GetValueOrDefault(SaveDataName);
        if (!preferences.Has(SaveDataName) && olderText is null)
        {
            SaveData();         // a new player
            return;
        }

        // The file is whole, but not this entry: it alone goes back to what it was before.
        if (text.Length > 0)
            preferences.SetString($"{SaveDataName}.damaged", text);
        OrderedDictionary<string, string>? olderValues = olderText is null ? null : SaveText.Read(olderText, log);
        s_stringsDict = olderValues ?? [];
        SaveMessages.ReportDamage(olderValues is null ? null : older?.SavedAt, text.Length > 0 ? preferences.Folder.Path : null);
    }

    private static void Raise(Action? handlers)
    {
        foreach (Action handler in Delegate.EnumerateInvocationList(handlers))
            Game.Current.Log.Guard("After saving or loading", handler);
    }

    private static void OnClosed(GameWindow window) => ForceSave();

    private static void SceneLoaded(Scene scene) => ForceSave();

    private static void AppFocus(bool focus)
    {
        if (!focus)
            ForceSave();
    }
}
