using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Engine.Platform;

/// <summary>Keeps the screen on while the player is in the game. For the system, a mouse button that is held is no activity.</summary>
internal sealed partial class ScreenSaver
{
    private const uint DisplayRequired = 2;
    private const int Reset = 0;

    private static readonly TimeSpan s_interval = TimeSpan.FromSeconds(30);

    private readonly GameWindow _window;
    private readonly nint _display;         // connection to the X server
    private long _latest;

    public ScreenSaver(GameWindow window)
    {
        _window = window;
        if (OperatingSystem.IsLinux() && NativeLibrary.TryLoad("libX11.so.6", out _))       // systems without X may lack it
            _display = OpenDisplay(null);
        else if (OperatingSystem.IsMacOS())
            Task.Run(static () => Process.Start("caffeinate", ["-d", "-w", $"{Environment.ProcessId}"])).Forget();      // keeps the screen on until this process ends
    }

    /// <summary>Call once per frame.</summary>
    public void Postpone()
    {
        if (!_window.IsFocused || Stopwatch.GetElapsedTime(_latest) < s_interval)
            return;
        _latest = Stopwatch.GetTimestamp();
        if (OperatingSystem.IsWindows())
        {
            SetExecutionState(DisplayRequired);
        }
        else if (_display != 0)
        {
            ForceScreenSaver(_display, Reset);
            Flush(_display);
        }
    }

    [LibraryImport("kernel32", EntryPoint = "SetThreadExecutionState")]
    private static partial uint SetExecutionState(uint flags);

    [LibraryImport("libX11.so.6", EntryPoint = "XOpenDisplay", StringMarshalling = StringMarshalling.Utf8)]
    private static partial nint OpenDisplay(string? name);

    [LibraryImport("libX11.so.6", EntryPoint = "XForceScreenSaver")]
    private static partial int ForceScreenSaver(nint display, int mode);

    [LibraryImport("libX11.so.6", EntryPoint = "XFlush")]
    private static partial int Flush(nint display);
}
