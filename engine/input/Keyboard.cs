using System.Runtime.InteropServices;

namespace Engine.Input;

/// <summary>State of the keys in this frame. The window reports it, or a test.</summary>
public sealed class Keyboard
{
    private const int KeyCount = 512;

    private readonly bool[] _held = new bool[KeyCount];
    private readonly List<Key> _pressed = [];
    private readonly List<Key> _strokes = [];
    private readonly List<char> _typed = [];

    // Reported since the frame began.
    private readonly bool[] _down = new bool[KeyCount];
    private readonly List<Key> _pressedNext = [];
    private readonly List<Key> _strokesNext = [];
    private readonly List<char> _typedNext = [];

    private bool _wasOwned;             // at the start of the frame, so that the key which ends the ownership has no other effect

    internal Keyboard() { }

    /// <summary>While set, only this object gets keys, from <see cref="Strokes"/> and <see cref="Typed"/>. For text fields and dialogs.</summary>
    public object? Owner { get; set; }

    /// <summary>Keys pressed in this frame, in their order, including the repetitions of a key that is held.</summary>
    public ReadOnlySpan<Key> Strokes => CollectionsMarshal.AsSpan(_strokes);

    /// <summary>Characters typed in this frame.</summary>
    public ReadOnlySpan<char> Typed => CollectionsMarshal.AsSpan(_typed);

    private bool IsOwned => _wasOwned || Owner.Exists();

    public bool IsHeld(Key key) => !IsOwned && _held[(int)key];

    /// <summary>Returns true if the key was pressed in this frame.</summary>
    public bool IsPressed(Key key) => !IsOwned && _pressed.Contains(key);

    /// <summary>Reports a press. For a key that is already down it counts as a repetition.</summary>
    public void Press(Key key)
    {
        if (!_down[(int)key])
            _pressedNext.Add(key);
        _down[(int)key] = true;
        _strokesNext.Add(key);
    }

    public void Release(Key key) => _down[(int)key] = false;

    public void Tap(Key key)
    {
        Press(key);
        Release(key);
    }

    public void Type(string text) => _typedNext.AddRange(text);

    internal void BeginFrame()
    {
        _wasOwned = Owner.Exists();
        Take(_pressedNext, _pressed);
        Take(_strokesNext, _strokes);
        Take(_typedNext, _typed);
        _down.CopyTo(_held, 0);
    }

    private static void Take<T>(List<T> from, List<T> to)
    {
        to.Clear();
        to.AddRange(from);
        from.Clear();
    }
}
