using System.Globalization;
using System.Text;

/// <summary>The player's save. Values are kept in memory as texts, and the whole save is written at certain times.</summary>
/// <remarks>
/// These are: after a scene change, when the window loses the focus or closes, and some seconds after a change. Only the last one happens on
/// another thread, while the game continues.
/// </remarks>
public static class LocalStorage
{
    public const string SaveDataName = "SaveData";

    /// <summary>Max seconds between a change and its save, which a crash can lose.</summary>
    private const float MaxSaveDelay = 10;

    private static OrderedDictionary<string, string> s_stringsDict = [];
    private static double s_nextSave = double.PositiveInfinity;
    private static Task<SavingResult>? s_writing;           // null: no write runs in the background
    private static DateTime? s_writtenSince;                // first change that the running write contains
    private static DateTime? s_changedSince;                // first change after that

    static LocalStorage() => Statics.ResetWith(() =>
    {
        s_stringsDict = [];
        (IsInited, s_nextSave) = (false, double.PositiveInfinity);
        (s_changedSince, s_writtenSince, s_writing) = (null, null, null);
        Loaded = ForceSaved = null;
    });

    /// <summary>Raised after the save has been replaced by another one.</summary>
    public static event Action? Loaded;

    public static event Action? ForceSaved;

    public static bool IsInited { get; private set; }

    /// <summary>True from <see cref="SaveSoon"/> until the write has succeeded or failed.</summary>
    public static bool IsSaving => s_writing is not null || Game.Current.Clock.HasReachedReal(s_nextSave);

    /// <summary>Time of the first unsaved change. Null if everything is on the disk.</summary>
    public static DateTime? UnsavedSince => s_writtenSince ?? s_changedSince;

    /// <summary>Loads the save. Must be called before the first scene.</summary>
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

    /// <summary>Returns an empty text for an unknown key.</summary>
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

    /// <summary>Writes everything to the disk now. Returns once it is there, which can take several frames.</summary>
    public static void ForceSave()
    {
        Init();
        BeginSave();
        EndSave(Game.Current.Preferences.Flush());
    }

    /// <summary>Saves in the next frame. Call it after something that the player would miss, such as a reward.</summary>
    public static void SaveSoon() => s_nextSave = Game.Current.Clock.RealNow;

    /// <summary>Saves in the background if a change or the last failed attempt is old enough. Call it in every frame.</summary>
    public static void SaveWhenDue()
    {
        if (s_writing is { IsCompleted: true })
        {
            if (s_writing.Exception is { } exception)
                Game.Current.Log.Error("Writing the save", exception);
            EndSave(s_writing.IsCompletedSuccessfully ? s_writing.Result : SavingResult.Refused);
        }
        if (s_writing is not null || !Game.Current.Clock.HasReachedReal(s_nextSave))
            return;
        BeginSave();
        s_writing = Game.Current.Preferences.FlushInBackground();
    }

    /// <summary>Returns the whole current save as text.</summary>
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
        Game.Current.Log.Raise(nameof(Loaded), Loaded);
        return true;
    }

    /// <summary>Converts a dictionary to a text without special characters, which can be copied safely.</summary>
    public static string SerializeDictionary<TKey, TValue>(IReadOnlyDictionary<TKey, TValue>? dict) =>
        Base64Encode(dict is null ? "" : string.Join('?', dict.Select(pair => string.Create(CultureInfo.InvariantCulture, $"{pair.Key}+{pair.Value}"))));

    /// <summary>Reverses <see cref="SerializeDictionary"/>. Supports texts and numbers.</summary>
    public static Dictionary<TKey, TValue> DeserializeDictionary<TKey, TValue>(string str) where TKey : notnull
    {
        return Base64Decode(str).Split('?', StringSplitOptions.RemoveEmptyEntries).Select(pair => pair.Split('+'))
            .ToDictionary(pair => Read<TKey>(pair[0]), pair => Read<TValue>(pair[1]));

        static T Read<T>(string text) => (T)Convert.ChangeType(text, typeof(T), CultureInfo.InvariantCulture);
    }

    public static string Base64Encode(string toBase64) => Convert.ToBase64String(Encoding.UTF8.GetBytes(toBase64));

    public static string Base64Decode(string? base64String) => Encoding.UTF8.GetString(Convert.FromBase64String(base64String ?? ""));

    private static void BeginSave()
    {
        SaveData();
        (s_writtenSince, s_changedSince, s_nextSave) = (UnsavedSince, null, double.PositiveInfinity);
    }

    private static void EndSave(SavingResult result)
    {
        s_writing = null;
        SaveMessages.Report(result);
        if (result is not (SavingResult.Saved or SavingResult.SavedFromReserve))
        {
            (s_changedSince, s_writtenSince) = (UnsavedSince, null);
            s_nextSave = Game.Current.Clock.RealNow + MaxSaveDelay;
            return;
        }
        s_writtenSince = null;
        SaveMessages.ReportForeign(Game.Current.Preferences);
        Game.Current.Log.Info("Storage - ForceSave");
        Game.Current.Log.Raise(nameof(ForceSaved), ForceSaved);
    }

    private static void NoteChange()
    {
        if (s_changedSince is not null)
            return;
        s_changedSince = Game.Current.Clock.LocalDate;
        s_nextSave = Math.Min(s_nextSave, Game.Current.Clock.RealNow + MaxSaveDelay);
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
            SaveData();         // first start of a new player
            return;
        }

        // The file is valid except for this entry, so only the entry is reset to its previous content.
        if (text.Length > 0)
            preferences.SetString($"{SaveDataName}.damaged", text);
        OrderedDictionary<string, string>? olderValues = olderText is null ? null : SaveText.Read(olderText, log);
        s_stringsDict = olderValues ?? [];
        SaveMessages.ReportDamage(olderValues is null ? null : older?.SavedAt, text.Length > 0 ? preferences.Folder.Path : null);
    }

    private static void OnClosed(GameWindow window) => ForceSave();

    private static void SceneLoaded(Scene scene) => ForceSave();

    private static void AppFocus(bool focus)
    {
        if (!focus)
            ForceSave();
    }
}
