using Raylib_cs;

namespace Engine.Platform;

/// <summary>Switches to full screen and back, and restores the window's size and position.</summary>
/// <remarks>
/// The monitor keeps its resolution, and other windows can come to the front. On Windows this needs a borderless window: the
/// system's full screen would stay on top of all others. Elsewhere a borderless window stays below panels and menu bars.
/// </remarks>
internal sealed class WindowPlacement(Preferences preferences, GameWindow window)
{
    private const string WidthName = "Window.Width", HeightName = "Window.Height", ModeName = "Window.Mode";
    private const float FirstShareOfMonitor = 0.8f;

    private enum Mode { Normal, Maximized, FullScreen }

    // Size and position of the normal window, also while it is maximised or full screen.
    private Vector2 _size;
    private Vector2 _position;

    private bool _wasMaximized;         // before it became full screen

    private static bool IsBorderless => OperatingSystem.IsWindows();

    private Mode Current => window.IsFullScreen ? Mode.FullScreen : NormalMode;

    private static Mode NormalMode => Raylib.IsWindowMaximized() ? Mode.Maximized : Mode.Normal;

    /// <summary>Gives the hidden window the size and mode of the last run, and shows it.</summary>
    public void Restore()
    {
        int monitor = Raylib.GetCurrentMonitor();
        var saved = new Vector2(preferences.GetInt(WidthName), preferences.GetInt(HeightName));
        Centre(saved is { X: > 0, Y: > 0 } ? saved : SizeOf(monitor) * FirstShareOfMonitor, monitor);
        Apply(_size, _position);

        var mode = (Mode)preferences.GetInt(ModeName);
        if (mode == Mode.Maximized)
            Raylib.MaximizeWindow();
        NativeWindow.Show();
        window.IsFullScreen = mode == Mode.FullScreen;
        if (window.IsFullScreen)
            EnterFullScreen();          // not possible for a hidden window
    }

    public void Remember()
    {
        if (Current == Mode.Normal)
            KeepNormal();
        preferences.SetInt(WidthName, (int)_size.X);
        preferences.SetInt(HeightName, (int)_size.Y);
        preferences.SetInt(ModeName, (int)Current);
    }

    /// <summary>Enters or leaves full screen, as <see cref="GameWindow.IsFullScreen"/> says.</summary>
    public void SwitchMode()
    {
        if (!window.IsFullScreen)
        {
            LeaveFullScreen();
            return;
        }
        _wasMaximized = NormalMode == Mode.Maximized;
        if (_wasMaximized)
            Raylib.RestoreWindow();
        else
            KeepNormal();
        EnterFullScreen();
    }

    private void EnterFullScreen()
    {
        int monitor = Raylib.GetCurrentMonitor();
        if (IsBorderless)
            Raylib.SetWindowState(ConfigFlags.UndecoratedWindow);
        Apply(SizeOf(monitor), Raylib.GetMonitorPosition(monitor));
        if (!IsBorderless)
            Raylib.ToggleFullscreen();
    }

    private void LeaveFullScreen()
    {
        int monitor = Raylib.GetCurrentMonitor();
        Vector2 middle = _position + (_size / 2) - Raylib.GetMonitorPosition(monitor);
        if (Vector2.Clamp(middle, Vector2.Zero, SizeOf(monitor)) != middle)
            Centre(_size, monitor);         // the monitor that the window was on has been unplugged
        if (IsBorderless)
            Raylib.ClearWindowState(ConfigFlags.UndecoratedWindow);
        else
            Raylib.ToggleFullscreen();
        Apply(_size, _position);
        if (_wasMaximized)
            Raylib.MaximizeWindow();
    }

    private void Centre(Vector2 size, int monitor)
    {
        Vector2 screen = SizeOf(monitor);
        _size = Vector2.Max(Vector2.Min(size, screen), new Vector2(NativeWindow.SmallestWidth, NativeWindow.SmallestHeight));
        _position = Raylib.GetMonitorPosition(monitor) + ((screen - _size) / 2);
    }

    private static Vector2 SizeOf(int monitor) => new(Raylib.GetMonitorWidth(monitor), Raylib.GetMonitorHeight(monitor));

    private static void Apply(Vector2 size, Vector2 position)
    {
        Raylib.SetWindowSize((int)size.X, (int)size.Y);
        Raylib.SetWindowPosition((int)position.X, (int)position.Y);
    }

    private void KeepNormal()
    {
        _size = new Vector2(Raylib.GetScreenWidth(), Raylib.GetScreenHeight());
        _position = Raylib.GetWindowPosition();
    }
}
