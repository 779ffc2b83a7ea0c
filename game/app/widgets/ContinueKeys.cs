/// <summary>Lets Enter and Escape click whichever of several buttons can be clicked. A press that comes too early counts as soon as one can.</summary>
public sealed class ContinueKeys : Component
{
    /// <summary>Buttons of successive steps. Each must show a key.</summary>
    public required Button[] Buttons { get; init; }

    /// <summary>The one of the buttons that refuses an offer. A press that came before the player could see it doesn't count.</summary>
    public required Button Refusal { get; init; }

    private int _presses;

    protected override void OnUpdate()
    {
        Keyboard keyboard = Game.Current.Keyboard;
        if (keyboard.IsPressed(Key.Enter) || keyboard.IsPressed(Key.Escape))
            _presses++;
        if (_presses > 0 && Array.Exists(Buttons, static button => button.Object.GetInChildren<Shortcut>() is { } key && key.Press()))
            _presses--;
        else if (Refusal.Object.IsActive)
            _presses = 0;
    }
}
