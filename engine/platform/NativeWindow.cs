using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Engine.Platform;

/// <summary>How the drawing library's one window is opened and set up.</summary>
internal static unsafe class NativeWindow
{
    private const int FrameRate = 60, SmallestWidth = 640, SmallestHeight = 360;

    /// <summary>No display; no OpenGL; too old a one; no fitting kind of pixel.</summary>
    private static readonly string[] s_fatal = ["GLFW: Failed to initialize", "GLFW: Error: 65542", "GLFW: Error: 65543", "GLFW: Error: 65545"];

    /// <summary>Where that can't be done, the program says so and ends.</summary>
    public static void Open(string title, int width, int height)
    {
        Raylib.SetConfigFlags(ConfigFlags.ResizableWindow | ConfigFlags.AlwaysRunWindow);       // or it would hear nothing while it is minimised
        Raylib.SetTraceLogLevel(TraceLogLevel.Warning);
        Raylib.SetTraceLogCallback(&OnComplaint);
        Raylib.InitWindow(width, height, title);
        Raylib.SetTraceLogCallback(null);
        Raylib.SetTraceLogLevel(TraceLogLevel.Error);
        Raylib.SetExitKey(KeyboardKey.Null);        // Escape steps back; it does not end the game
    }

    /// <summary>Pictures and measurements may have any size and go at any pace; a game that is played may not.</summary>
    public static void PrepareForPlayer()
    {
        Raylib.SetWindowMinSize(SmallestWidth, SmallestHeight);
        Raylib.SetWindowState(ConfigFlags.VSyncHint);
        // A screen of about that rate sets the pace itself. Two clocks would beat against each other.
        bool isPaced = Math.Abs(Raylib.GetMonitorRefreshRate(Raylib.GetCurrentMonitor()) - FrameRate) <= 1;
        Raylib.SetTargetFPS(isPaced ? FrameRate + 4 : FrameRate);
    }

    /// <summary>After such a failure the library goes on and crashes, and no exception gets out through its code.</summary>
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void OnComplaint(int level, sbyte* text, sbyte* arguments)
    {
        string complaint = new(text);
        if (complaint.StartsWith("GLFW: Error", StringComparison.Ordinal))
            complaint = Logging.GetLogMessage((nint)text, (nint)arguments);
        if (!s_fatal.Any(complaint.StartsWith))
            return;
        Console.Error.WriteLine("No window can be opened: there is no display, or it cannot draw with OpenGL 3.3.");
        Environment.Exit(2);
    }
}
