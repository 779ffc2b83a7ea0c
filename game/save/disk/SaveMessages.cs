/// <summary>Messages for the player about the save.</summary>
public static class SaveMessages
{
    public const string SavedAgain = "Saved.";

    private static SavingResult s_last;
    private static string? s_foreignFile;

    static SaveMessages() => Statics.ResetWith(() => (Shown, Latest, s_last, s_foreignFile) = (null, null, SavingResult.Saved, null));

    public static event Action<string>? Shown;

    /// <summary>Last message, for code that starts later: a damaged save is found before the first scene.</summary>
    public static string? Latest { get; private set; }

    /// <summary>True if the last attempt to save failed.</summary>
    public static bool CannotSave => s_last is SavingResult.DiskFull or SavingResult.Refused;

    public static string CannotOpen(string file) =>
        $"Your save cannot be opened, so the game does not start. Nothing was changed.\nAnother program may hold the file, or it belongs to another user:\n{file}";

    public static string Question(DateTime unsavedSince) => $"Progress since {Time(unsavedSince)} is not saved.";

    /// <summary>Reports the result of a save, if it differs from the previous one.</summary>
    internal static void Report(SavingResult result)
    {
        bool couldNotSave = CannotSave;
        (SavingResult last, s_last) = (s_last, result);
        if (result == last)
            return;
        if (result == SavingResult.SavedFromReserve)
            Show("The disk is full. The game could still save; please free some space.");
        else if (result == SavingResult.DiskFull)
            Show("The game cannot save: the disk is full. Your progress is kept while the game runs. Free some space; it will save by itself.");
        else if (result == SavingResult.Refused)
            Show($"The game cannot save: it may not write to {Game.Current.Preferences.Folder.Path}. Your progress is kept while the game runs. It will save by itself once it may.");
        else if (couldNotSave)
            Show(SavedAgain);
    }

    /// <summary>Tells the player once where the game keeps a save that appeared after the start.</summary>
    internal static void ReportForeign(Preferences preferences)
    {
        if (preferences.ForeignFile is not { } file || file == s_foreignFile)
            return;
        s_foreignFile = file;
        Show($"While you played, another save appeared. It is kept here:\n{file}\nTo go on with it, close the game and put it in the place of {Preferences.CurrentName}, one folder up.");
    }

    internal static void Report(Preferences preferences)
    {
        if (preferences.Loading != LoadingResult.Loaded)
            ReportDamage(preferences.Loading == LoadingResult.LoadedOlder ? preferences.SavedAt : null, preferences.DamagedFolder);
    }

    /// <param name="goesOnFrom">Date of the older save that replaces the damaged one. Null: a new game starts.</param>
    /// <param name="folder">Folder with the damaged save. Null: it is not kept.</param>
    internal static void ReportDamage(DateTime? goesOnFrom, string? folder)
    {
        string kept = folder is null ? "" : $" The damaged save is kept in {folder}.";
        Show((goesOnFrom is { } time
            ? $"Your save was damaged. The game goes on from {Time(time)}."
            : "Your save could not be read, so a new game begins.") + kept);
    }

    /// <summary>Shows a message above every scene, and writes it to the log.</summary>
    public static void Show(string sentence)
    {
        Latest = sentence;
        Game.Current.Log.Warning(sentence);
        Shown?.Invoke(sentence);
    }

    private static string Time(DateTime time) =>
        time.Date == Game.Current.Clock.LocalDate.Date ? $"{time:HH:mm}" : $"{time:d MMMM, HH:mm}";
}
