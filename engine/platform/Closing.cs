namespace Engine.Platform;

/// <summary>A request to close the game.</summary>
public sealed class Closing
{
    public bool IsHeldUp { get; private set; }

    /// <summary>Keeps the game open. The caller closes the window later if necessary.</summary>
    public void HoldUp() => IsHeldUp = true;
}
