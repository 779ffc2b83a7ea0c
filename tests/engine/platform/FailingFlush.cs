using System.Runtime.InteropServices;

namespace Tests;

/// <summary>Runs code on a thread on which every flush of a file fails with a device error. Linux only.</summary>
internal static unsafe partial class FailingFlush
{
    private const int NoNewPrivileges = 38, SetFilter = 22, FilterMode = 2;
    private const uint Allow = 0x7FFF0000, ReturnDeviceError = 0x00050005;

    public static T Run<T>(Func<T> action)
    {
        T result = default!;
        Exception? failure = null;
        var thread = new Thread(() => failure = Record.Exception(() =>
        {
            FailFlushes();
            result = action();
        }));
        thread.Start();
        thread.Join();
        return failure is null ? result : throw failure;
    }

    /// <summary>Installs a system call filter for the current thread. It cannot be removed.</summary>
    private static void FailFlushes()
    {
        uint flush = RuntimeInformation.ProcessArchitecture == Architecture.X64 ? 74u : 82u;
        Instruction* program = stackalloc Instruction[]
        {
            new(0x20, 0, 0, 0),                         // loads the number of the system call
            new(0x15, 0, 1, flush),                     // skips the next instruction for all other system calls
            new(0x06, 0, 0, ReturnDeviceError),
            new(0x06, 0, 0, Allow),
        };
        var filter = new Filter(4, program);
        if (Control(NoNewPrivileges, 1, null) != 0 || Control(SetFilter, FilterMode, &filter) != 0)
            throw new InvalidOperationException("This system lets no thread filter its calls.");
    }

    [LibraryImport("libc", EntryPoint = "prctl")]
    private static partial int Control(int option, nuint value, Filter* filter, nuint unused = 0, nuint alsoUnused = 0);

    [StructLayout(LayoutKind.Sequential)]
    private readonly record struct Instruction(ushort Code, byte SkipIfTrue, byte SkipIfFalse, uint Value);

    [StructLayout(LayoutKind.Sequential)]
    private readonly struct Filter(ushort length, Instruction* first)
    {
        public readonly ushort Length = length;
        public readonly Instruction* First = first;
    }
}
