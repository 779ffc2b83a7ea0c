namespace Engine.Platform;

/// <summary>State and events of the window. Without a window, tests set them.</summary>
public sealed class GameWindow(Log log)
{
    /// <summary>Raised after a change of the size.</summary>
    public event Action<GameWindow>? Resized;

    /// <summary>Raised when the window gains (true) or loses the focus.</summary>
    public event Action<bool>? FocusChanged;

    /// <summary>Raised when <see cref="IsFullScreen"/> changes.</summary>
    public event Action<GameWindow>? FullScreenChanged;

    /// <summary>Raised when the player closes the window. A handler can cancel it.</summary>
    public event Action<Closing>? Closing;

    /// <summary>Raised when the game is certain to end. The last chance for changes that <see cref="Closed"/> saves.</summary>
    public event Action<GameWindow>? Ending;

    /// <summary>Raised when the game ends.</summary>
    public event Action<GameWindow>? Closed;

    /// <summary>Width of the picture in pixels. It fills the window unless its <see cref="Ratio"/> is fixed.</summary>
    public int Width { get; private set; } = 1920;

    public int Height { get; private set; } = 1080;

    /// <summary>Width of the window itself in pixels, bars included.</summary>
    public int FullWidth { get; private set; } = 1920;

    public int FullHeight { get; private set; } = 1080;

    /// <summary>Lower left corner of the picture in the window, which is the size of the left and bottom bars.</summary>
    public Vector2 Bars => new((FullWidth - Width) / 2, (FullHeight - Height) / 2);

    /// <summary>Fixed aspect ratio of the picture; black bars fill the rest of the window. Null: the picture fills the window.</summary>
    public float? Ratio
    {
        get;
        set
        {
            field = value;
            Fit();
        }
    }

    /// <summary>Shape of the mouse pointer, which the system draws without delay.</summary>
    public Cursor Cursor { get; set; }

    /// <summary>Whether the window fills the screen, without a frame.</summary>
    public bool IsFullScreen
    {
        get;
        set
        {
            if (value == field)
                return;
            field = value;
            log.Raise(nameof(FullScreenChanged), FullScreenChanged, this);
        }
    }

    public bool IsFocused { get; private set; } = true;
    public bool IsClosed { get; private set; }

    /// <summary>Set while the game is paused and hardly anything moves. Fewer frames then save power.</summary>
    public bool IsResting { get; set; }

    /// <summary>True while the game is drawn less often, because it is resting or in the background.</summary>
    internal bool IsSlowed => IsResting || !IsFocused;

    public void Resize(int width, int height)
    {
        // A minimised window has no size, so the picture keeps the last one.
        if (width <= 0 || height <= 0)
            return;
        (FullWidth, FullHeight) = (width, height);
        Fit();
    }

    public void SetFocus(bool isFocused)
    {
        if (isFocused == IsFocused)
            return;
        IsFocused = isFocused;
        log.Raise(nameof(FocusChanged), FocusChanged, isFocused);
    }

    /// <summary>Does what the window's close button does.</summary>
    public void RequestClose()
    {
        var closing = new Closing();
        log.Raise(nameof(Closing), Closing, closing);
        if (!closing.IsCancelled)
            Close();
    }

    /// <summary>Closes the window without asking.</summary>
    public void Close()
    {
        if (IsClosed)
            return;
        IsClosed = true;
        log.Raise(nameof(Ending), Ending, this);
        log.Raise(nameof(Closed), Closed, this);
    }

    private void Fit()
    {
        (int width, int height) = Ratio is { } ratio
            ? (Math.Clamp((int)MathF.Round(FullHeight * ratio), 1, FullWidth), Math.Clamp((int)MathF.Round(FullWidth / ratio), 1, FullHeight))
            : (FullWidth, FullHeight);
        if (width == Width && height == Height)
            return;
        (Width, Height) = (width, height);
        log.Raise(nameof(Resized), Resized, this);
    }
}
