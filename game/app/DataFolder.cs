/// <summary>Folders where the program stores its files.</summary>
public static class DataFolder
{
    private static string PlayerFolder => Below(Environment.SpecialFolder.ApplicationData);

    /// <summary>Opens the folder for saves and settings. Only the game itself uses the player's folder: other commands keep their files in memory unless a folder is given.</summary>
    public static IFolder Open(Options options)
    {
        if (options.Data is not null)
            return DiskFolder.Open(options.Data);
        return options.Verb.Length == 0 ? DiskFolder.Open(PlayerFolder) : new MemoryFolder();
    }

    /// <summary>Default folder for copies of the save. Null: they stay in memory, like the save itself.</summary>
    public static string? OfCopies(Options options) => options.Data is not null ? Path.Combine(options.Data, "copies")
        : options.Verb.Length == 0 ? Below(Environment.SpecialFolder.MyDocuments)
        : null;

    /// <summary>Folder for computed sounds. Can be deleted at any time: the next start computes them again.</summary>
    public static string OfSounds(Options options) => MachineFolder(options, "sounds");

    /// <summary>Folder for other data that takes long to compute. Can also be deleted at any time.</summary>
    public static string OfComputedFiles(Options options) => MachineFolder(options, "computed");

    private static string MachineFolder(Options options, string name) => Path.Combine(options.Data ?? Below(Environment.SpecialFolder.LocalApplicationData), name);

    /// <summary>Returns a folder path. The folder may be missing or impossible to create, and the game runs without it.</summary>
    private static string Below(Environment.SpecialFolder folder) =>
        Path.Combine(Environment.GetFolderPath(folder, Environment.SpecialFolderOption.DoNotVerify), "Duskmere");
}
