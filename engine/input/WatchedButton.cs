using Raylib_cs;

namespace Engine.Input;

/// <summary>A button of the mouse, with the clicks that are over before the next frame: a tap on a touchpad is.</summary>
/// <remarks>
/// The drawing library only says how a button stands. But it keeps that twice, for the mouse and for a finger, and a real
/// event writes both. So they are set at odds after each reading: once they agree again, something has happened.
/// </remarks>
internal sealed class WatchedButton
{
    private const uint MouseUp = 5, FingerDown = 15;        // kinds of played-back events

    private readonly MouseButton _button;

    public WatchedButton(MouseButton button)
    {
        _button = button;
        SetAtOdds();
    }

    public bool IsHeld { get; private set; }

    /// <summary>How often it has gone down or up since the last reading. Two at most.</summary>
    public int ReadChanges()
    {
        bool isDown = Raylib.IsMouseButtonDown(_button), isUp = Raylib.IsMouseButtonUp(_button);
        if (isDown && isUp)
            return 0;
        SetAtOdds();
        int changes = isDown == IsHeld ? 2 : 1;
        IsHeld = isDown;
        return changes;
    }

    private unsafe void SetAtOdds()
    {
        foreach (uint kind in (ReadOnlySpan<uint>)[MouseUp, FingerDown])
        {
            var happening = new AutomationEvent { Type = kind };
            happening.Params[0] = (int)_button;
            Raylib.PlayAutomationEvent(happening);
        }
    }
}
