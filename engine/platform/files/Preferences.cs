using System.Globalization;

namespace Engine.Platform;

/// <summary>Named texts and numbers that are stored in one file.</summary>
/// <remarks>
/// Three files are used in turn, so that one of them is always complete, also during writing. Changes are written by
/// <see cref="Flush"/> and <see cref="FlushInBackground"/>.
/// </remarks>
public sealed class Preferences : IDisposable
{
    public const string CurrentName = "preferences.json";
    private const string NextName = "preferences.new";
    private const string OlderName = "preferences.old";
    private const string ReserveName = "reserve";
    private const int ReserveSize = 1 << 20;
    private const string DamagedName = "damaged";
    private const int DamagedFilesKept = 5;
    private const string ReplacedName = "replaced";

    private readonly Clock _clock;
    private readonly Log _log;
    private readonly OrderedDictionary<string, string> _entries = [];
    private readonly Lock _writing = new();
    private readonly HashSet<string> _ownStates;        // hashes of the states that this program has read or written
    private WorkThread? _writer;
    private long _number;           // of the last state that was given to a writer
    private long _writtenNumber;

    /// <exception cref="UnreadableFileException">A file exists but cannot be opened. Nothing has been moved or written.</exception>
    public Preferences(IFolder folder, Clock clock, Log log)
    {
        (Folder, _clock, _log) = (folder, clock, log);

        PreferencesFile? current = Read(CurrentName), next = Read(NextName), older = current is null ? Read(OlderName) : null;
        PreferencesFile? latest = new[] { current, next, older }.OfType<PreferencesFile>().MaxBy(file => file.Number);
        bool isDamaged = current is null && folder.Has(CurrentName);
        if (latest is null && (isDamaged || folder.Has(OlderName)))
        {
            Loading = LoadingResult.LoadedNothing;
            SetAside(CurrentName, NextName, OlderName);
        }
        else if (isDamaged)
        {
            Loading = LoadingResult.LoadedOlder;
            SetAside(CurrentName);
        }

        _ownStates = [.. new[] { current, next }.OfType<PreferencesFile>().Select(file => file.Hash())];
        if (latest is null)
            return;
        _entries = latest.Entries;
        _number = _writtenNumber = Math.Min(latest.Number, long.MaxValue / 2);      // the number in a file that was edited by hand could overflow
        SavedAt = latest.SavedAt;
        if (latest == next)
            Try("Finishing the last save", TakeNext);       // otherwise another crash could cost a complete save
    }

    public LoadingResult Loading { get; }

    /// <summary>Time at which the current state was written.</summary>
    public DateTime SavedAt { get; private set; }

    public IFolder Folder { get; }

    /// <summary>Folder with the damaged files of this start. Null if there are none, or they could not be kept.</summary>
    public string? DamagedFolder { get; private set; }

    /// <summary>File that keeps a state that was replaced although this program had neither read nor written it. Null if there was none.</summary>
    public string? ForeignFile { get; private set; }

    public bool Has(string name) => _entries.ContainsKey(name);

    /// <summary>Returns an entry, or an empty text if there is none.</summary>
    public string GetString(string name) => _entries.GetValueOrDefault(name) ?? "";

    public void SetString(string name, string value) => _entries[name] = value;

    /// <summary>Returns an entry, or 0 if there is none.</summary>
    public int GetInt(string name) => int.TryParse(GetString(name), CultureInfo.InvariantCulture, out int value) ? value : 0;

    public void SetInt(string name, int value) => SetString(name, value.ToString(CultureInfo.InvariantCulture));

    /// <summary>Returns the previous state, for restoring a damaged entry.</summary>
    public PreferencesFile? ReadOlder() => TryRead(OlderName);

    /// <summary>Writes the current state. Returns once it is on the device.</summary>
    public SavingResult Flush() => Write(TakeState());

    /// <summary>Writes the current state while the caller continues. Later changes are not included.</summary>
    public Task<SavingResult> FlushInBackground()
    {
        PreferencesFile state = TakeState();
        return _writer?.Start(() => Write(state)) ?? Task.FromResult(Write(state));
    }

    /// <summary>Lets <see cref="FlushInBackground"/> write on another thread. Without one it writes immediately, so that tests at full speed are reproducible.</summary>
    public void StartWriter() => _writer ??= new WorkThread("Preferences");

    public void Dispose() => _writer?.Dispose();

    private PreferencesFile TakeState() => new(++_number, _clock.LocalDate, new OrderedDictionary<string, string>(_entries));

    /// <summary>Writes one state after another, and skips a state that is older than the written one.</summary>
    private SavingResult Write(PreferencesFile state)
    {
        lock (_writing)
        {
            if (state.Number < _writtenNumber)
                return SavingResult.Saved;
            _ownStates.Add(state.Hash());
            string text = state.ToString();
            SavingResult result = Write(text);
            if (result == SavingResult.Saved)
            {
                Reserve();
            }
            else if (result == SavingResult.DiskFull && Folder.Has(ReserveName))
            {
                Try("Using the reserve", () => Folder.Delete(ReserveName));
                if (Write(text) == SavingResult.Saved)
                    result = SavingResult.SavedFromReserve;
            }

            if (result is SavingResult.Saved or SavingResult.SavedFromReserve)
                (_writtenNumber, SavedAt) = (state.Number, state.SavedAt);
            return result;
        }
    }

    private SavingResult Write(string text)
    {
        try
        {
            Folder.Write(NextName, text);
            if (Folder.Read(NextName) != text)
                throw new IOException("The written file has a different content.");
            TakeNext();
            return SavingResult.Saved;
        }
        catch (DiskFullException)
        {
            Try("Freeing disk space", () => Folder.Delete(NextName));
            return SavingResult.DiskFull;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            _log.Warning($"The preferences could not be written: {exception.Message}");
            return SavingResult.Refused;
        }
    }

    /// <summary>Makes the next state the current one, and the current one the older one unless it is damaged.</summary>
    /// <remarks>A current state of another program may be all of the player's progress, on a disk that was missing at the start. It is kept.</remarks>
    private void TakeNext()
    {
        if (TryRead(CurrentName) is { } current)
        {
            bool isOwn = _ownStates.Contains(current.Hash());
            string name = isOwn ? OlderName : FilesAside.NextName(Folder, ReplacedName, _clock.LocalDate, CurrentName);
            Folder.Move(CurrentName, name);
            if (!isOwn)
                ForeignFile = Path.Combine(Folder.Path, name);
        }
        Folder.Move(NextName, CurrentName);
    }

    /// <summary>Reserves some disk space if none is reserved, to be freed when the disk is full. Keeps some space free itself.</summary>
    private void Reserve()
    {
        try
        {
            if (Folder.Has(ReserveName))
                return;
            Folder.Occupy(ReserveName, 2 * ReserveSize);
            Folder.Occupy(ReserveName, ReserveSize);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Try("Freeing disk space", () => Folder.Delete(ReserveName));        // reserved again later
        }
    }

    /// <summary>Returns null if there is no such file or its content is damaged.</summary>
    private PreferencesFile? Read(string name)
    {
        try
        {
            return Folder.Has(name) ? PreferencesFile.Parse(Folder.Read(name)) : null;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            throw new UnreadableFileException(Path.Combine(Folder.Path, name), exception);
        }
    }

    /// <summary>Returns null also if the file cannot be opened.</summary>
    private PreferencesFile? TryRead(string name)
    {
        PreferencesFile? file = null;
        Try("Reading", () => file = Read(name));
        return file;
    }

    /// <summary>Keeps damaged files, together with those of a few earlier starts, because they may still contain something useful.</summary>
    private void SetAside(params string[] names)
    {
        Try("Keeping a damaged file", () =>
        {
            foreach (string name in names.Where(Folder.Has))
                Folder.Move(name, FilesAside.NextName(Folder, DamagedName, _clock.LocalDate, name));
            DamagedFolder = Path.Combine(Folder.Path, DamagedName);
        });
        Try("Deleting old damaged files", () => FilesAside.DeleteOldest(Folder, DamagedName, ending: "", DamagedFilesKept));
    }

    private void Try(string what, Action action)
    {
        try
        {
            action();
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            _log.Warning($"{what}: {exception.Message}");
        }
    }
}
