using Engine.Audio;
using Engine.Input;
using Engine.Render;
using Engine.UI;
using Raylib_cs;

namespace Engine.Platform;

/// <summary>Runs the game in a window.</summary>
public sealed class WindowGame : Game
{
    /// <summary>Frames after which a new scene has allocated most of its memory. The rest is then freed, while the loading screen still covers the scene.</summary>
    private const int PicturesToSetUp = 3;

    private static readonly TimeSpan s_minimisedInterval = TimeSpan.FromMilliseconds(50);

    private readonly WindowPlacement _placement;
    private readonly LogFile? _logFile;
    private SoundDevice? _sound;
    private int _picturesOfScene;

    /// <param name="title">Title of the window.</param>
    /// <param name="size">Size in pixels. Null: the size of the last run, which the preferences keep.</param>
    /// <param name="installer">Binds the services of the application.</param>
    /// <param name="folder">Folder of the preferences. Null: they are only kept in memory.</param>
    /// <param name="logName">Name of the file for warnings and errors in that folder. Null: none.</param>
    public WindowGame(string title, (int Width, int Height)? size, Action<Container>? installer = null, IFolder? folder = null, string? logName = null)
        : base(TimeProvider.System, folder ?? new MemoryFolder())
    {
        SystemMemory.KeepFreedMemory();
        Preferences.StartWriter();
        NativeWindow.Open(title, size);
        _placement = new WindowPlacement(Preferences, Window);
        if (size is null)
        {
            _placement.Restore();
            Window.Ending += _ => _placement.Remember();
        }
        Window.FullScreenChanged += _ => _placement.SwitchMode();
        ReadSize();
        Gl.Load();
        if (logName is not null)
            _logFile = new LogFile(Path.Combine(Preferences.Folder.Path, logName), title, Log, Clock);
        Renderer = new Renderer(Visuals, Window);
        Drawing += Renderer.Draw;
        Scenes.ActiveChanged += _ => _picturesOfScene = 0;
        Scenes.ActiveChanged += _ => GarbageCollection.EndPostponement();
        Scenes.ActiveChanged += _ => Renderer.OnSceneChanged();
        Interface = new InterfaceScreen(Renderer);
        DrawingUI += _ => Interface.Show(Canvases, Window);
        Install(installer ?? (_ => { }));
    }

    /// <summary>Name of the graphics device, and the version of its OpenGL.</summary>
    public static string GraphicsDevice => Gl.DescribeDevice();

    public Renderer Renderer { get; }
    public InterfaceScreen Interface { get; }

    /// <summary>Icon of the window, in its title bar and in lists of windows.</summary>
    public Picture Icon { set => NativeWindow.SetIcon(value); }

    /// <summary>Runs the game until the window is closed.</summary>
    public void Play()
    {
        NativeWindow.PrepareForPlayer();
        _sound = SoundDevice.Open(Voices.Mixer);
        Voices.IsAudible = _sound is not null;
        if (!Voices.IsAudible)
            Log.Info("There is no sound device: the game is silent.");
        var input = new WindowInput(Keyboard, Pointers, Window);
        var pace = new FramePace(Window);
        var screenSaver = new ScreenSaver(Window);
        using var signals = new EndSignals();
        bool hasHadFocus = false;       // without a window manager, a window never gets the focus
        while (!Window.IsClosed)
        {
            bool isMinimised = Raylib.IsWindowMinimized(), isFocused = Raylib.IsWindowFocused();
            ReadSize();
            hasHadFocus |= isFocused;
            Window.SetFocus((isFocused || !hasHadFocus) && !isMinimised);
            if (Raylib.WindowShouldClose())
            {
                Window.RequestClose();
                if (isMinimised && !Window.IsClosed)
                    Raylib.RestoreWindow();         // the handler that cancelled the closing may have a question to show
            }
            if (signals.IsReceived)
                Window.Close();
            if (isMinimised)
            {
                Thread.Sleep(s_minimisedInterval);                // the game is paused
                Raylib.PollInputEvents();
                continue;
            }
            input.Read();
            pace.Update();
            screenSaver.Postpone();
            DrawFrame(Raylib.GetFrameTime());
        }
    }

    /// <summary>Draws a frame of a fixed length, so that the pictures are reproducible.</summary>
    public void DrawFrame(float seconds)
    {
        Show(seconds);
        Raylib.EndDrawing();
        if (++_picturesOfScene == PicturesToSetUp)
            GarbageCollection.ReturnMemory();
    }

    /// <summary>Runs a frame without drawing it, to reach a later time quickly.</summary>
    public void SkipFrame(float seconds)
    {
        IsVisible = false;
        RunFrame(seconds);
        IsVisible = true;
    }

    /// <summary>Draws a frame and writes it to a PNG file.</summary>
    public void SavePicture(string file)
    {
        Show(0);
        Raylib_cs.Image image = Raylib.LoadImageFromScreen();     // before the buffers are swapped
        bool isWritten = Raylib.ExportImage(image, file);
        Raylib.UnloadImage(image);
        Raylib.EndDrawing();
        if (!isWritten)
            throw new IOException($"No picture can be written to \"{file}\".");
    }

    public override void Dispose()
    {
        base.Dispose();
        Renderer.Dispose();
        Raylib.CloseWindow();
        _sound?.Dispose();          // takes a moment to fade out
        _logFile?.Dispose();
    }

    /// <summary>Reads the size in pixels, which differs from the window's size in points on a high-density screen.</summary>
    private void ReadSize() => Window.Resize(Raylib.GetRenderWidth(), Raylib.GetRenderHeight());

    private void Show(float seconds)
    {
        Raylib.BeginDrawing();
        Raylib.ClearBackground(Raylib_cs.Color.Black);
        Renderer.Begin();
        RunFrame(seconds);
        Renderer.End();
    }
}
