using System.Runtime.InteropServices;

namespace Engine.Platform;

/// <summary>The memory that native libraries ask of the system. Only Linux needs to be told how to deal with it.</summary>
internal static partial class SystemMemory
{
    /// <summary>Drawing without a graphics card asks for large buffers in every frame. Giving them back each time doubles its cost.</summary>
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

    /// <summary>For once, after much has been loaded or left behind.</summary>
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
            // A system library that cannot be told: the game is only slower or larger.
        }
    }

    [LibraryImport("libc", EntryPoint = "mallopt")]
    private static partial int SetOption(int option, int value);

    [LibraryImport("libc", EntryPoint = "malloc_trim")]
    private static partial int Trim(nuint keep);
}
