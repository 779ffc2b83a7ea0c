using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Engine.UI;
using Raylib_cs;

namespace Engine.Platform;

/// <summary>How the drawing library's one window is opened and set up.</summary>
internal static unsafe class NativeWindow
{
    public const int SmallestWidth = 640, SmallestHeight = 360;

    private const int FrameRate = 60;

    /// <summary>No display; no OpenGL; too old a one; no fitting kind of pixel.</summary>
    private static readonly string[] s_fatal = ["GLFW: Failed to initialize", "GLFW: Error: 65542", "GLFW: Error: 65543", "GLFW: Error: 65545"];

    /// <summary>Where that can't be done, the program says so and ends.</summary>
    /// <param name="title">Of the window.</param>
    /// <param name="size">Null: it stays hidden until it has one, and <see cref="Show"/> is called.</param>
    public static void Open(string title, (int Width, int Height)? size)
    {
        (int width, int height) = size ?? (SmallestWidth, SmallestHeight);
        Raylib.SetConfigFlags(ConfigFlags.ResizableWindow | ConfigFlags.AlwaysRunWindow         // or it would hear nothing while it is minimised
            | (size is null ? ConfigFlags.HiddenWindow : 0));
        Raylib.SetTraceLogLevel(TraceLogLevel.Warning);
        Raylib.SetTraceLogCallback(&OnComplaint);
        Raylib.InitWindow(width, height, title);
        Raylib.SetTraceLogCallback(null);
        Raylib.SetTraceLogLevel(TraceLogLevel.Error);
        Raylib.SetExitKey(KeyboardKey.Null);        // Escape steps back; it does not end the game
    }

    public static void Show() => Raylib.ClearWindowState(ConfigFlags.HiddenWindow);

    public static void SetIcon(Picture picture)
    {
        ReadOnlySpan<int> sizes = [16, 32, 48, 128];
        Raylib_cs.Image* images = stackalloc Raylib_cs.Image[sizes.Length];
        for (int i = 0; i < sizes.Length; i++)
        {
            images[i] = Raylib.GenImageColor(sizes[i], sizes[i], Raylib_cs.Color.Blank);
            picture.Paint(sizes[i]).CopyTo(new Span<uint>(images[i].Data, sizes[i] * sizes[i]));
        }
        Raylib.SetWindowIcons(images, sizes.Length);
        for (int i = 0; i < sizes.Length; i++)
            Raylib.UnloadImage(images[i]);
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
