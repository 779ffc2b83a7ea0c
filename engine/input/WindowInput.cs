using Engine.Platform;
using Raylib_cs;

namespace Engine.Input;

/// <summary>Reports what mouse and keyboard do in the window.</summary>
internal sealed class WindowInput(Keyboard keyboard, Pointers pointers, GameWindow window)
{
    private static readonly Key[] s_keys = Enum.GetValues<Key>();

    private Vector2 _place = new(-1);

    public void Read()
    {
        ReadKeys();
        ReadMouse();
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
        Vector2 place = Raylib.GetMousePosition();
        place.Y = window.Height - place.Y;
        bool isHeld = Raylib.IsMouseButtonDown(MouseButton.Left);
        if (!Raylib.IsCursorOnScreen() && !isHeld)
            place = new Vector2(-1);            // over nothing
        if (place != _place)
            pointers.Move(_place = place);

        if (Raylib.IsMouseButtonPressed(MouseButton.Left))
            pointers.Press();
        if (Raylib.IsMouseButtonReleased(MouseButton.Left))
            pointers.Release();
        if (Raylib.IsMouseButtonPressed(MouseButton.Right))
            keyboard.Tap(Key.RightMouse);
        float steps = Raylib.GetMouseWheelMove();
        if (steps != 0)
            pointers.Turn(steps);
    }
}
