using Engine.Input;

namespace Engine.UI;

/// <summary>A single-line text field. While the player types, no other element receives keys.</summary>
public sealed class TextField : Control
{
    private const float Margin = 16;
    private const int MaxLength = 100;

    private readonly TextBlock _block = new() { IsPlain = true };
    private readonly TextBlock _beforeCaret = new() { IsPlain = true };
    private readonly TextBlock _hint = new();
    private string _text = "";
    private int _caret;
    private float _blink;

    public event Action<string>? Changed;

    /// <summary>Raised by Enter.</summary>
    public event Action<string>? Submitted;

    public string Text
    {
        get => _text;
        set
        {
            _text = value;
            _caret = Math.Min(_caret, value.Length);
        }
    }

    /// <summary>Text shown while the field is empty.</summary>
    public string Hint { get; set; } = "";

    public TextStyle Style { get; set; } = Theme.Strong;

    public bool IsListening => Keyboard.Owner == this;

    private static Keyboard Keyboard => Game.Current.Keyboard;

    /// <summary>Distance that a text which is too long has moved to the left, so that the caret stays visible.</summary>
    private float Shift => IsListening ? MathF.Max(0, WidthBefore(_caret) + 4 + (Margin * 2) - Area.LaidOutSize.X) : 0;

    public void Listen()
    {
        Keyboard.Owner = this;
        _caret = _text.Length;
    }

    public void StopListening()
    {
        if (IsListening)
            Keyboard.Owner = null;
    }

    protected override void OnPressed(PointerEvent pointer)
    {
        float x = Area.ToLocal(pointer.Position).X - Area.Rect.X - Margin + Shift;
        Listen();
        while (_caret > 0 && WidthBefore(_caret) - (Style.Size / 4) > x)
            _caret--;
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        if (!IsListening)
            return;
        PointerEvent mouse = Game.Current.Pointers.Mouse;
        if (!IsUsable || (mouse.IsDown && mouse.Target?.IsSelfOrDescendantOf(Object) != true))
        {
            StopListening();
            return;
        }

        _blink += Clock.RealDelta;
        string former = _text;
        foreach (char letter in Keyboard.Typed)
        {
            if (_text.Length < MaxLength && !char.IsControl(letter))
                _text = _text.Insert(_caret++, letter.ToString());
        }
        foreach (Key key in Keyboard.Strokes)
            Stroke(key);
        if (_text != former)
            Game.Current.Log.Raise(Path, Changed, _text);
    }

    protected override void OnHidden()
    {
        base.OnHidden();
        StopListening();
    }

    protected internal override void Draw(Painter painter, Rect area)
    {
        painter.Box(area, Theme.Inset with { BorderColor = IsListening ? Theme.Accent : Color.Mix(Theme.Inset.BorderColor, Theme.Shine, Hover * 0.6f) });
        Rect inner = area.Inset(Margin, 0);
        painter.Crop(inner);
        if (_text.Length == 0 && !IsListening)
        {
            _hint.Set(Hint);
            _hint.Layout(Style with { Color = Theme.TextOff }, painter.Scale);
            painter.Text(_hint, inner.X, inner.Center.Y - (_hint.Size.Y / 2));
            return;
        }

        _block.Set(_text);
        _block.Layout(Style, painter.Scale);
        float left = inner.X - Shift;
        painter.Text(_block, left, inner.Center.Y - (_block.Size.Y / 2));
        if (IsListening && _blink % 1 < 0.6f)
            painter.Box(new Rect(left + WidthBefore(_caret), inner.Center.Y - (Style.Size * 0.6f), 3, Style.Size * 1.2f), new BoxStyle(Theme.Accent, Theme.Accent, 0));
    }

    private void Stroke(Key key)
    {
        _blink = 0;
        switch (key)
        {
            case Key.Backspace when _caret > 0:
                _text = _text.Remove(--_caret, 1);
                break;
            case Key.Delete when _caret < _text.Length:
                _text = _text.Remove(_caret, 1);
                break;
            case Key.Left:
                _caret = Math.Max(0, _caret - 1);
                break;
            case Key.Right:
                _caret = Math.Min(_text.Length, _caret + 1);
                break;
            case Key.Home:
                _caret = 0;
                break;
            case Key.End:
                _caret = _text.Length;
                break;
            case Key.Escape:
                StopListening();
                break;
            case Key.Enter or Key.PadEnter:
                StopListening();
                Game.Current.Log.Raise(Path, Submitted, _text);
                break;
        }
    }

    private float WidthBefore(int caret)
    {
        _beforeCaret.Set(_text.AsSpan(0, caret));
        _beforeCaret.Layout(Style, Object.GetInParents<Canvas>()?.Scale ?? 1);
        return caret == 0 ? 0 : _beforeCaret.Size.X;
    }
}
