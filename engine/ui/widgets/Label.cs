using System.Globalization;

namespace Engine.UI;

/// <summary>Text with colours and inline pictures. See <see cref="TextBlock"/> for its tags.</summary>
public sealed class Label : Graphic, IMeasured
{
    private readonly TextBlock _block = new();
    private string? _text = "";

    public string Text
    {
        get => _text ??= _block.Text.ToString();
        set
        {
            _text = value;
            _block.Set(value);
        }
    }

    public TextStyle Style { get; set; } = Theme.Body;

    /// <summary>Alignment of the text in its area.</summary>
    public Side Align { get; set; } = Side.Left;

    /// <summary>Breaks lines at the width of the area.</summary>
    public bool Wraps { get; set; }

    /// <summary>Min size to which the text shrinks to fit its area. 0: it does not shrink.</summary>
    public float SmallestSize { get; set; }

    /// <summary>Pictures for the sprite tags, by number.</summary>
    public Picture[] Pictures
    {
        get => _block.Pictures;
        set => _block.Pictures = value;
    }

    /// <summary>Sets the text without allocating a string.</summary>
    public void Set(ReadOnlySpan<char> text)
    {
        if (text.SequenceEqual(_block.Text))
            return;
        _text = null;
        _block.Set(text);
    }

    /// <summary>Sets a number without allocating a string.</summary>
    public void Set(long number)
    {
        Span<char> digits = stackalloc char[20];
        number.TryFormat(digits, out int length, default, CultureInfo.InvariantCulture);
        Set(digits[..length]);
    }

    public Vector2 Measure()
    {
        // The height of wrapped text depends on its width at the last layout.
        Layout(Wraps ? Area.LaidOutSize : new Vector2(float.MaxValue));
        return Wraps ? new Vector2(0, _block.Size.Y) : _block.Size;
    }

    protected internal override void Draw(Painter painter, Rect area)
    {
        Layout(area.Size);
        Vector2 corner = (area.Size - _block.Size) * (Align.ToPoint() * new Vector2(1, -1) + Vector2.UnitY);
        painter.Text(_block, corner.X, corner.Y);
    }

    private void Layout(Vector2 room)
    {
        float scale = Object.GetInParents<Canvas>()?.Scale ?? 1;
        TextStyle style = Style;
        while (true)
        {
            _block.Layout(style, scale, Wraps ? room.X : 0, Align.ToPoint().X);
            if (style.Size <= SmallestSize || SmallestSize <= 0 || ((Wraps || _block.Size.X <= room.X) && _block.Size.Y <= room.Y))
                return;
            style = style with { Size = MathF.Max(SmallestSize, style.Size - 1) };
        }
    }
}
