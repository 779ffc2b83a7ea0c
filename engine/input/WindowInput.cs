using Engine.Platform;
using Raylib_cs;

namespace Engine.Input;

/// <summary>Reports the window's mouse and keyboard input.</summary>
internal sealed class WindowInput(Keyboard keyboard, Pointers pointers, GameWindow window)
{
    private static readonly Key[] s_keys = Enum.GetValues<Key>();

    private readonly WatchedButton _left = new(MouseButton.Left), _right = new(MouseButton.Right);
    private Vector2 _position = new(-1);
    private Vector2 _reported, _windowThen;     // position of the mouse in the window, and of the window on the screen, at the last mouse movement
    private Cursor _cursor;
    private bool _isAltHeld;
    private bool _isEnterTaken;         // by Alt+Enter, until it is released

    public void Read()
    {
        ReadKeys();
        ReadMouse();
        ShowCursor();
    }

    private void ShowCursor()
    {
        if (window.Cursor == _cursor)
            return;
        _cursor = window.Cursor;
        Raylib.SetMouseCursor(_cursor switch { Cursor.Cross => MouseCursor.Crosshair, Cursor.Hand => MouseCursor.PointingHand, _ => MouseCursor.Default });
    }

    private void ReadKeys()
    {
        // The queue also contains keys that were released before the frame began.
        for (var key = (Key)Raylib.GetKeyPressed(); key != Key.None; key = (Key)Raylib.GetKeyPressed())
        {
            _isAltHeld |= key is Key.LeftAlt or Key.RightAlt;
            _isEnterTaken |= key == Key.Enter && _isAltHeld;
            if (key == Key.F11 || (key == Key.Enter && _isEnterTaken))
                window.IsFullScreen = !window.IsFullScreen;
            else
                keyboard.Press(key);
        }
        foreach (Key key in s_keys)
        {
            if (Raylib.IsKeyPressedRepeat((KeyboardKey)key) && !(key == Key.Enter && _isEnterTaken))
                keyboard.Press(key);
            if (!Raylib.IsKeyDown((KeyboardKey)key))
                keyboard.Release(key);
        }
        _isAltHeld = Raylib.IsKeyDown(KeyboardKey.LeftAlt) || Raylib.IsKeyDown(KeyboardKey.RightAlt);
        _isEnterTaken &= Raylib.IsKeyDown(KeyboardKey.Enter);
        for (int letter = Raylib.GetCharPressed(); letter != 0; letter = Raylib.GetCharPressed())
            keyboard.Type(char.ConvertFromUtf32(letter));
    }

    /// <summary>Returns the mouse position. The window can move under a resting mouse, for example to full screen, without an event.</summary>
    private Vector2 LocateMouse()
    {
        Vector2 mouse = Raylib.GetMousePosition(), corner = Raylib.GetWindowPosition();
        if (mouse != _reported)
            (_reported, _windowThen) = (mouse, corner);
        return mouse + _windowThen - corner;
    }

    private void ReadMouse()
    {
        Vector2 position = LocateMouse() * window.FullHeight / Math.Max(1, Raylib.GetScreenHeight());
        position = position with { Y = window.FullHeight - position.Y } - window.Bars;
        bool isHeld = _left.IsHeld;
        int changes = _left.ReadChanges();
        if (!Raylib.IsCursorOnScreen() && !isHeld && changes == 0)
            position = new Vector2(-1);            // outside of everything
        if (position != _position)
            pointers.Move(_position = position);

        for (; changes > 0; changes--, isHeld = !isHeld)
        {
            if (isHeld)
                pointers.Release();
            else
                pointers.Press();
        }
        changes = _right.ReadChanges();
        if (changes == 2 || (changes == 1 && _right.IsHeld))
            keyboard.Tap(Key.RightMouse);
        float steps = Raylib.GetMouseWheelMove();
        if (steps != 0)
            pointers.Turn(steps);
    }
}
