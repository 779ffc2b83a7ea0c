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

    /// <summary>The game ends now.</summary>
    public event Action<GameWindow>? Closed;

    public int Width { get; private set; } = 1920;
    public int Height { get; private set; } = 1080;
    public bool IsFocused { get; private set; } = true;
    public bool IsClosed { get; private set; }

    public void Resize(int width, int height)
    {
        // A minimised window has no size. The picture keeps the one it had.
        if (width <= 0 || height <= 0 || (width == Width && height == Height))
            return;
        (Width, Height) = (width, height);
        log.Raise(nameof(Resized), Resized, this);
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
        log.Raise(nameof(Closed), Closed, this);
    }
}
