using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Engine.UI;
using Raylib_cs;

namespace Engine.Platform;

/// <summary>Opens and configures the window of the drawing library.</summary>
internal static unsafe class NativeWindow
{
    public const int SmallestWidth = 640, SmallestHeight = 360;

    /// <summary>No display; no OpenGL; OpenGL too old; no suitable pixel format.</summary>
    private static readonly string[] s_fatal = ["GLFW: Failed to initialize", "GLFW: Error: 65542", "GLFW: Error: 65543", "GLFW: Error: 65545"];

    /// <summary>Opens the window. If that is impossible, prints the reason and ends the program.</summary>
    /// <param name="title">Title of the window.</param>
    /// <param name="size">Size in pixels. Null: the window is hidden until it has a size and <see cref="Show"/> is called.</param>
    public static void Open(string title, (int Width, int Height)? size)
    {
        (int width, int height) = size ?? (SmallestWidth, SmallestHeight);
        Raylib.SetConfigFlags(ConfigFlags.ResizableWindow | ConfigFlags.AlwaysRunWindow         // otherwise it gets no events while it is minimised
            | (size is null ? ConfigFlags.HiddenWindow : 0));
        Raylib.SetTraceLogLevel(TraceLogLevel.Warning);
        Raylib.SetTraceLogCallback(&OnMessage);
        Raylib.InitWindow(width, height, title);
        Raylib.SetTraceLogCallback(null);
        Raylib.SetTraceLogLevel(TraceLogLevel.Error);
        Raylib.SetExitKey(KeyboardKey.Null);        // Escape must not end the game
    }

    /// <summary>Shows the window, black. The library and the driver notice the size that it has been given only after a frame.</summary>
    public static void Show()
    {
        Raylib.ClearWindowState(ConfigFlags.HiddenWindow);
        Raylib.BeginDrawing();
        Raylib.ClearBackground(Raylib_cs.Color.Black);
        Raylib.EndDrawing();
    }

    public static void SetIcon(Picture picture)
    {
        ReadOnlySpan<int> sizes = [16, 32, 48, 128];
        Raylib_cs.Image* images = stackalloc Raylib_cs.Image[sizes.Length];
        for (int i = 0; i < sizes.Length; i++)
            images[i] = IconFile.Paint(picture, sizes[i]);
        Raylib.SetWindowIcons(images, sizes.Length);
        for (int i = 0; i < sizes.Length; i++)
            Raylib.UnloadImage(images[i]);
    }

    /// <summary>Sets min size and VSync for play. Pictures and measurements need neither.</summary>
    public static void PrepareForPlayer()
    {
        Raylib.SetWindowMinSize(SmallestWidth, SmallestHeight);
        Raylib.SetWindowState(ConfigFlags.VSyncHint | (Raylib.IsWindowFullscreen() ? ConfigFlags.FullscreenMode : 0));      // this call leaves full screen if that flag is missing
    }

    /// <summary>After a fatal error the library would crash, and an exception cannot pass through its code, so the program ends here.</summary>
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void OnMessage(int level, sbyte* text, sbyte* arguments)
    {
        string message = new(text);
        if (message.StartsWith("GLFW: Error", StringComparison.Ordinal))
            message = Logging.GetLogMessage((nint)text, (nint)arguments);
        if (!s_fatal.Any(message.StartsWith))
            return;
        Terminal.ShowFatal("The game cannot open a window. It needs a display and OpenGL 3.3; a newer driver for the graphics card may help.");
        Environment.Exit(2);
    }
}
