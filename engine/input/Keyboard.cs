using System.Runtime.InteropServices;

namespace Engine.Input;

/// <summary>What the keys do in this frame. The window reports it, and so can a test.</summary>
public sealed class Keyboard
{
    private const int KeyCount = 512;

    private readonly bool[] _held = new bool[KeyCount];
    private readonly List<Key> _pressed = [];
    private readonly List<Key> _strokes = [];
    private readonly List<char> _typed = [];

    // What has been reported since the frame began.
    private readonly bool[] _down = new bool[KeyCount];
    private readonly List<Key> _pressedNext = [];
    private readonly List<Key> _strokesNext = [];
    private readonly List<char> _typedNext = [];

    private bool _wasOwned;             // when the frame began: the key that ends the ownership must not do anything else

    internal Keyboard() { }

    /// <summary>While it exists, only it gets keys, from <see cref="Strokes"/> and <see cref="Typed"/>: a text field, or what covers the game.</summary>
    public object? Owner { get; set; }

    /// <summary>Pressed in this frame, in order. A key that is held for long comes again and again.</summary>
    public ReadOnlySpan<Key> Strokes => CollectionsMarshal.AsSpan(_strokes);

    /// <summary>The letters that were typed in this frame.</summary>
    public ReadOnlySpan<char> Typed => CollectionsMarshal.AsSpan(_typed);

    private bool IsOwned => _wasOwned || Owner.Exists();

    public bool IsHeld(Key key) => !IsOwned && _held[(int)key];

    /// <summary>Pressed in this frame.</summary>
    public bool IsPressed(Key key) => !IsOwned && _pressed.Contains(key);

    /// <summary>Again, if it is down already: that is how a keyboard repeats a key.</summary>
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
