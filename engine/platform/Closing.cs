namespace Engine.Platform;

/// <summary>A wish to close the game.</summary>
public sealed class Closing
{
    public bool IsHeldUp { get; private set; }

    /// <summary>The game stays open. Whoever calls this closes the window later, if that is still wanted.</summary>
    public void HoldUp() => IsHeldUp = true;
}
