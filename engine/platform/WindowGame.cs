using Engine.Audio;
using Engine.Input;
using Engine.Render;
using Engine.UI;
using Raylib_cs;

namespace Engine.Platform;

/// <summary>The game in a window of its own.</summary>
public sealed class WindowGame : Game
{
    private static readonly TimeSpan s_nap = TimeSpan.FromMilliseconds(50);

    private SoundDevice? _sound;

    public WindowGame(string title, int width, int height, Action<Container>? installer = null, IFolder? folder = null)
        : base(TimeProvider.System, folder ?? new MemoryFolder())
    {
        SystemMemory.KeepWhatIsFreed();
        NativeWindow.Open(title, width, height);
        ReadSize();
        Gl.Load();
        Renderer = new Renderer(Visuals, Window);
        Drawing += Renderer.Draw;
        Scenes.ActiveChanged += _ => SystemMemory.GiveBackWhatIsFreed();
        Scenes.ActiveChanged += _ => Renderer.OnSceneChanged();
        Interface = new InterfaceScreen(Renderer);
        DrawingUI += _ => Interface.Show(Canvases, Window);
        Install(installer ?? (_ => { }));
    }

    public Renderer Renderer { get; }
    public InterfaceScreen Interface { get; }

    /// <summary>Until the window is closed.</summary>
    public void Play()
    {
        NativeWindow.PrepareForPlayer();
        _sound = SoundDevice.Open(Voices.Mixer);
        Voices.IsAudible = _sound is not null;
        if (!Voices.IsAudible)
            Log.Info("There is no sound device: the game is silent.");
        var input = new WindowInput(Keyboard, Pointers, Window);
        using var signals = new EndSignals();
        while (!Window.IsClosed)
        {
            bool isMinimised = Raylib.IsWindowMinimized();
            ReadSize();
            Window.SetFocus(Raylib.IsWindowFocused() && !isMinimised);
            if (Raylib.WindowShouldClose())
            {
                Window.RequestClose();
                if (isMinimised && !Window.IsClosed)
                    Raylib.RestoreWindow();         // whoever held it up has something to ask
            }
            if (signals.HasCome)
                Window.Close();
            if (isMinimised)
            {
                Thread.Sleep(s_nap);                // the game stands still
                Raylib.PollInputEvents();
                continue;
            }
            input.Read();
            DrawFrame(Raylib.GetFrameTime());
        }
    }

    /// <summary>One frame of a given length, whatever the real time is: the same picture comes out each time.</summary>
    public void DrawFrame(float seconds)
    {
        Show(seconds);
        Raylib.EndDrawing();
    }

    /// <summary>The same, but nothing is drawn: the quick way to a later moment.</summary>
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
        Raylib_cs.Image image = Raylib.LoadImageFromScreen();     // before the buffers change places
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
        _sound?.Dispose();          // last: it takes its time to fall silent
    }

    /// <summary>In pixels. A dense screen has more of them than the points by which windows are measured.</summary>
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
