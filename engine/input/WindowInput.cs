using Engine.Platform;
using Raylib_cs;

namespace Engine.Input;

/// <summary>Reports what mouse and keyboard do in the window.</summary>
internal sealed class WindowInput(Keyboard keyboard, Pointers pointers, GameWindow window)
{
    private static readonly Key[] s_keys = Enum.GetValues<Key>();

    private readonly WatchedButton _left = new(MouseButton.Left), _right = new(MouseButton.Right);
    private Vector2 _position = new(-1);
    private Cursor _cursor;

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
        // The queue also knows a tap that is over before the frame begins.
        for (int key = Raylib.GetKeyPressed(); key != 0; key = Raylib.GetKeyPressed())
            keyboard.Press((Key)key);
        foreach (Key key in s_keys)
        {
            if (Raylib.IsKeyPressedRepeat((KeyboardKey)key))
                keyboard.Press(key);
            if (!Raylib.IsKeyDown((KeyboardKey)key))
                keyboard.Release(key);
        }
        for (int letter = Raylib.GetCharPressed(); letter != 0; letter = Raylib.GetCharPressed())
            keyboard.Type(char.ConvertFromUtf32(letter));
    }

    private void ReadMouse()
    {
        Vector2 position = Raylib.GetMousePosition() * window.FullHeight / Math.Max(1, Raylib.GetScreenHeight());
        position = position with { Y = window.FullHeight - position.Y } - window.Bars;
        bool isHeld = _left.IsHeld;
        int changes = _left.ReadChanges();
        if (!Raylib.IsCursorOnScreen() && !isHeld && changes == 0)
            position = new Vector2(-1);            // over nothing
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
