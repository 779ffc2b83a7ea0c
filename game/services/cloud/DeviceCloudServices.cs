namespace Orvane.PluginsIntegration.MobilePlatforms.Device;

/// <summary>Folder for copies of the save, used by the sign-in and the storage. It is accessed only on other threads, because it may be on a network.</summary>
/// <param name="defaultPath">Path of the folder if <see cref="ServicesFile"/> does not set another. Null: the copies stay in memory.</param>
public sealed class DeviceCloudServices(string? defaultPath)
{
    private const string PathKey = "saveFolder";

    private readonly Lock _working = new();

    public bool IsSignedIn { get; set; }

    public bool IsInSigningProcess { get; set; }

    /// <summary>Max time for one operation.</summary>
    public TimeSpan TimeLimit { get; set; } = TimeSpan.FromSeconds(5);

    public IFolder Instance
    {
        get => field ??= (ReadPath() ?? defaultPath) is { } path ? DiskFolder.OpenShared(path) : new MemoryFolder();
        init;
    }

    /// <summary>Returns the folder that the player has set in the services file. Null if there is none, or its path is not complete.</summary>
    private string? ReadPath()
    {
        string path = ServicesFile.Get(PathKey);
        if (path.Length == 0)
            return null;
        if (path == "~" || path.StartsWith("~/", StringComparison.Ordinal))
            path = Environment.GetFolderPath(Environment.SpecialFolder.UserProfile) + path[1..];
        if (Path.IsPathFullyQualified(path))
            return path;
        SaveMessages.Show($"The save folder \"{path}\" in {ServicesFile.Name} needs its full path. Until then, copies of your progress go to {defaultPath ?? "memory"}.");
        return null;
    }

    /// <summary>Runs an operation on the folder, one at a time. After the time limit, the operation should stop as soon as possible.</summary>
    public async Task<T> Run<T>(Func<IFolder, CancellationToken, T> work)
    {
        IFolder folder = Instance;
        if (folder is not DiskFolder)
        {
            await Task.Yield();
            return work(folder, default);
        }
        using var limit = new CancellationTokenSource();
        CancellationToken isLate = limit.Token;
        try
        {
            return await Task.Run(RunAlone).WaitAsync(TimeLimit);
        }
        catch (TimeoutException)
        {
            throw new TimeoutException($"The folder {folder.Path} does not answer.");
        }
        finally
        {
            limit.Cancel();
        }

        T RunAlone()
        {
            lock (_working)
            {
                isLate.ThrowIfCancellationRequested();
                return work(folder, isLate);
            }
        }
    }
}
