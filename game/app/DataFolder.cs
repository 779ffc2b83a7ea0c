/// <summary>Where the program keeps its files.</summary>
public static class DataFolder
{
    private static string OfThePlayer => Below(Environment.SpecialFolder.ApplicationData);

    /// <summary>The player's own is for playing only: whatever else is done leaves no trace, unless it names a folder.</summary>
    public static IFolder Open(Options options)
    {
        if (options.Data is not null)
            return DiskFolder.Open(options.Data);
        return options.Verb.Length == 0 ? DiskFolder.Open(OfThePlayer) : new MemoryFolder();
    }

    /// <summary>Default folder for copies of the save. Null: they stay in memory, like the save itself.</summary>
    public static string? OfCopies(Options options) => options.Data is not null ? Path.Combine(options.Data, "copies")
        : options.Verb.Length == 0 ? Below(Environment.SpecialFolder.MyDocuments)
        : null;

    /// <summary>For sounds that have been made. They may be deleted at any time: the next start makes them again.</summary>
    public static string OfSounds(Options options) => OfTheMachine(options, "sounds");

    /// <summary>For what else takes long to compute. It may be deleted at any time too.</summary>
    public static string OfComputedFiles(Options options) => OfTheMachine(options, "computed");

    private static string OfTheMachine(Options options, string name) => Path.Combine(options.Data ?? Below(Environment.SpecialFolder.LocalApplicationData), name);

    /// <summary>The folder may be missing or impossible to create. The game can be played without it.</summary>
    private static string Below(Environment.SpecialFolder folder) =>
        Path.Combine(Environment.GetFolderPath(folder, Environment.SpecialFolderOption.DoNotVerify), "Duskmere");
}
