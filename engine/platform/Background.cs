using System.Runtime.InteropServices;

namespace Engine.Platform;

/// <summary>Runs long work while the player plays.</summary>
public static partial class Background
{
    private const int Nice = 10;            // gets a tenth of the time of the game's own threads when a core is busy

    /// <summary>Runs the work on a thread of its own, which only gets time that the game leaves.</summary>
    public static Task<T> Run<T>(Func<T> work, CancellationToken end) => Task.Factory.StartNew(
        () =>
        {
            Thread.CurrentThread.Priority = ThreadPriority.Lowest;          // without effect on Linux
            if (OperatingSystem.IsLinux())
                _ = SetPriority(which: 0, who: 0, Nice);
            return work();
        },
        end, TaskCreationOptions.LongRunning, TaskScheduler.Default);

    /// <summary>On Linux this applies only to the calling thread.</summary>
    [LibraryImport("libc", EntryPoint = "setpriority")]
    private static partial int SetPriority(int which, int who, int priority);
}
