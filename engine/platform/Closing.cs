namespace Engine.Platform;

/// <summary>A request to close the game.</summary>
public sealed class Closing
{
    public bool IsCancelled { get; private set; }

    /// <summary>Keeps the game open. The handler can close the window later with <see cref="GameWindow.Close"/>.</summary>
    public void Cancel() => IsCancelled = true;
}
