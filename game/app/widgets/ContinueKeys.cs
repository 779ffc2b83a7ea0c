/// <summary>Lets Enter and Escape click whichever of several buttons can be clicked. A press that comes too early counts as soon as one can.</summary>
public sealed class ContinueKeys : Component
{
    /// <summary>Buttons of successive steps. Each must show a key.</summary>
    public required Button[] Buttons { get; init; }

    /// <summary>The one of the buttons that refuses an offer. Only a press after it has appeared counts, so that the player has seen the offer.</summary>
    public required Button Refusal { get; init; }

    private bool _isPressed;

    protected override void OnUpdate()
    {
        Keyboard keyboard = Game.Current.Keyboard;
        _isPressed |= keyboard.IsPressed(Key.Enter) || keyboard.IsPressed(Key.Escape);
        if (_isPressed && (Array.Exists(Buttons, static button => button.Object.GetInChildren<Shortcut>() is { } key && key.Press()) || Refusal.Object.IsActive))
            _isPressed = false;
    }
}
