using System.Runtime.InteropServices;

namespace Engine.Platform;

/// <summary>Settings for the memory allocator of native libraries. Only Linux needs them.</summary>
internal static partial class SystemMemory
{
    /// <summary>Keeps freed memory. Drawing without a graphics card allocates large buffers in every frame, and returning them to the system doubles the cost.</summary>
    public static void KeepWhatIsFreed()
    {
        const int TrimThreshold = -1, TopPad = -2, MapThreshold = -3;
        Ask(static () =>
        {
            SetOption(TrimThreshold, int.MaxValue);
            SetOption(TopPad, 64 << 20);
            SetOption(MapThreshold, 32 << 20);
        });
    }

    /// <summary>Returns freed memory to the system. For single calls after much has been loaded or removed.</summary>
    public static void GiveBackWhatIsFreed() => Ask(static () => Trim(0));

    private static void Ask(Action request)
    {
        if (!OperatingSystem.IsLinux())
            return;
        try
        {
            request();
        }
        catch (EntryPointNotFoundException)
        {
            // This system library has no such function. The game is only slower or needs more memory.
        }
    }

    [LibraryImport("libc", EntryPoint = "mallopt")]
    private static partial int SetOption(int option, int value);

    [LibraryImport("libc", EntryPoint = "malloc_trim")]
    private static partial int Trim(nuint keep);
}
