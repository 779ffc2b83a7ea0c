namespace Engine.Platform;

/// <summary>What the game knows of its window. Without one, a test sets it.</summary>
public sealed class GameWindow(Log log)
{
    /// <summary>After the size has changed.</summary>
    public event Action<GameWindow>? Resized;

    /// <summary>It came to the front, or something else did.</summary>
    public event Action<bool>? FocusChanged;

    /// <summary>The player wants to close the game. A listener may hold that up.</summary>
    public event Action<Closing>? Closing;

    /// <summary>Nothing can stop the game from ending now. The last moment for changes that <see cref="Closed"/> saves.</summary>
    public event Action<GameWindow>? Ending;

    /// <summary>The game ends now.</summary>
    public event Action<GameWindow>? Closed;

    /// <summary>Width of the picture in pixels. It fills the window unless its <see cref="Ratio"/> is fixed.</summary>
    public int Width { get; private set; } = 1920;

    public int Height { get; private set; } = 1080;

    /// <summary>Width of the window itself in pixels, bars included.</summary>
    public int FullWidth { get; private set; } = 1920;

    public int FullHeight { get; private set; } = 1080;

    /// <summary>The picture's lower left corner in the window: the width of the bar to its left and of the bar below it.</summary>
    public Vector2 Bars => new((FullWidth - Width) / 2, (FullHeight - Height) / 2);

    /// <summary>The picture's width by its height, whatever the window's shape is; black bars fill the rest. None: it follows the window.</summary>
    public float? Ratio
    {
        get;
        set
        {
            field = value;
            Fit();
        }
    }

    /// <summary>The system draws it, so it never trails the hand.</summary>
    public Cursor Cursor { get; set; }

    public bool IsFocused { get; private set; } = true;
    public bool IsClosed { get; private set; }

    public void Resize(int width, int height)
    {
        // A minimised window has no size. The picture keeps the one it had.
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

    /// <summary>As if the player had pressed the window's closing button.</summary>
    public void RequestClose()
    {
        var closing = new Closing();
        log.Raise(nameof(Closing), Closing, closing);
        if (!closing.IsHeldUp)
            Close();
    }

    /// <summary>Without asking anybody.</summary>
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
