using Raylib_cs;

namespace Engine.Input;

/// <summary>A mouse button that also detects clicks which end before the next frame, such as taps on a touchpad.</summary>
/// <remarks>
/// The drawing library only reports the current state. It stores that twice, for the mouse and for a finger, and a real
/// event writes both. After each reading the two are set to different values; if they are equal again, there was an event.
/// </remarks>
internal sealed class WatchedButton
{
    private const uint MouseUp = 5, FingerDown = 15;        // event types of the library's replay function

    private readonly MouseButton _button;

    public WatchedButton(MouseButton button)
    {
        _button = button;
        MakeStatesDiffer();
    }

    public bool IsHeld { get; private set; }

    /// <summary>Returns the number of presses and releases since the last reading, at most two.</summary>
    public int ReadChanges()
    {
        bool isDown = Raylib.IsMouseButtonDown(_button), isUp = Raylib.IsMouseButtonUp(_button);
        if (isDown && isUp)
            return 0;
        MakeStatesDiffer();
        int changes = isDown == IsHeld ? 2 : 1;
        IsHeld = isDown;
        return changes;
    }

    private unsafe void MakeStatesDiffer()
    {
        foreach (uint kind in (ReadOnlySpan<uint>)[MouseUp, FingerDown])
        {
            var input = new AutomationEvent { Type = kind };
            input.Params[0] = (int)_button;
            Raylib.PlayAutomationEvent(input);
        }
    }
}
