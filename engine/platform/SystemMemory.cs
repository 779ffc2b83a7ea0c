using System.Runtime.InteropServices;

namespace Engine.Platform;

/// <summary>Settings for the memory allocator of native libraries. Only Linux needs them.</summary>
internal static partial class SystemMemory
{
    /// <summary>Keeps freed memory. Drawing without a graphics card allocates large buffers in every frame, and returning them to the system doubles the cost.</summary>
    public static void KeepFreedMemory()
    {
        const int TrimThreshold = -1, TopPad = -2, MaxMaps = -4;
        RunOnLinux(static () =>
        {
            SetOption(TrimThreshold, int.MaxValue);
            SetOption(TopPad, 64 << 20);
            SetOption(MaxMaps, 0);
            UseLargePages();
        });
    }

    /// <summary>Returns freed memory to the system. For single calls after much has been loaded or removed.</summary>
    public static void ReturnFreedMemory() => RunOnLinux(static () =>
    {
        Trim(0);
        UseLargePages();
    });

    /// <summary>Makes memory that the main thread allocates from now on cheaper: the first access to each of its pages costs time, and these are 512 times as large.</summary>
    private static void UseLargePages()
    {
        const int HugePages = 14;
        const nint Size = 512 << 20, PageSize = 2 << 20;
        nint block = Allocate(Size);
        if (block == 0)
            return;
        nint start = (block + PageSize - 1) & -PageSize;
        Advise(start, block + Size - start, HugePages);
        Free(block);            // stays reserved, but uses no memory until something else is allocated there
    }

    private static void RunOnLinux(Action request)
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

    [LibraryImport("libc", EntryPoint = "malloc")]
    private static partial nint Allocate(nint size);

    [LibraryImport("libc", EntryPoint = "free")]
    private static partial void Free(nint block);

    [LibraryImport("libc", EntryPoint = "madvise")]
    private static partial int Advise(nint start, nint length, int advice);
}
