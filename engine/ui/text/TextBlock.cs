using System.Globalization;

namespace Engine.UI;

/// <summary>
/// Text that is laid out once and drawn many times. Supports <c>&lt;color=#FFEB04&gt;…&lt;/color&gt;</c>, also with
/// colour names, and <c>&lt;sprite=0&gt;</c> for an inline picture. Other tags are shown as text.
/// </summary>
/// <remarks>
/// The height is measured from the top of the capitals to the baseline of the last line, so that text looks centred and
/// distances are exact.
/// </remarks>
public sealed class TextBlock
{
    private readonly List<(int End, float Width)> _lines = [];      // index of the last letter and width in pixels
    private char[] _text = new char[16];
    private int _length;
    private Letter[] _letters = new Letter[16];
    private int _count;
    private Picture[] _pictures = [];

    // Values that the current layout was made for.
    private TextStyle _style;
    private float _scale, _width, _align;
    private bool _isStale = true;

    /// <summary>Pictures for the sprite tags, by number.</summary>
    public Picture[] Pictures
    {
        get => _pictures;
        set
        {
            _pictures = value;
            _isStale = true;
        }
    }

    /// <summary>Shows all tags as text, for input of the player.</summary>
    public bool IsPlain { get; init; }

    public ReadOnlySpan<char> Text => _text.AsSpan(0, _length);

    /// <summary>Size in canvas units.</summary>
    public Vector2 Size { get; private set; }

    internal TextStyle Style => _style;
    internal float Scale => _scale;
    internal Span<Letter> Letters => _letters.AsSpan(0, _count);

    /// <summary>Generation of the atlas that the letters' regions belong to.</summary>
    internal int Generation { get; set; }

    public void Set(ReadOnlySpan<char> text)
    {
        if (text.SequenceEqual(Text))
            return;
        if (text.Length > _text.Length)
            _text = new char[text.Length * 2];
        text.CopyTo(_text);
        _length = text.Length;
        _isStale = true;
    }

    /// <summary>Lays out the letters if anything has changed.</summary>
    /// <param name="style">Style of the text.</param>
    /// <param name="scale">Pixels per unit. Letters are aligned to whole pixels.</param>
    /// <param name="width">Max width of a line. 0: only the line breaks of the text.</param>
    /// <param name="align">Alignment of the lines: 0 left, 0.5 centred, 1 right.</param>
    public void Layout(in TextStyle style, float scale, float width = 0, float align = 0)
    {
        if (!_isStale && scale == _scale && width == _width && align == _align && style == _style)
            return;
        (_style, _scale, _width, _align, _isStale) = (style, scale, width, align, false);
        Generation = 0;
        _count = 0;
        _lines.Clear();
        Place();
    }

    private int LineStart => _lines.Count > 0 ? _lines[^1].End : 0;

    internal static int PixelSize(in TextStyle style, float scale) => Math.Max(6, (int)MathF.Round(style.Size * scale));

    private void Place()
    {
        FontFile font = FontFile.Of(_style.Weight);
        int size = PixelSize(_style, _scale);
        var pen = new Pen { Font = font, Size = size, LineHeight = (int)MathF.Round(size * 1.32f), Y = (int)MathF.Round(font.CapHeight * size) };
        var colors = new ColorTags(_style.Color);
        for (int i = 0; i < _length; i++)
        {
            char code = _text[i];
            if (code == '<' && !IsPlain && colors.Read(Text[i..], out int length))
            {
                i += length - 1;
            }
            else if (code == '<' && !IsPlain && ReadPicture(Text[i..], out length) is { } picture)
            {
                PlacePicture(picture, ref pen);
                i += length - 1;
            }
            else if (code == '\n')
            {
                EndLine(_count, pen.X);
                (pen.WordStart, pen.X, pen.Before) = (_count, 0, 0);
                pen.Y += pen.LineHeight;
            }
            else if (code != '\r')
            {
                PlaceLetter(code, colors.Current, ref pen);
            }
        }
        EndLine(_count, pen.X);
        Align(pen.Y);
    }

    private void PlacePicture(Picture picture, ref Pen pen)
    {
        int capital = (int)MathF.Round(pen.Font.CapHeight * pen.Size), side = (int)MathF.Round(capital * 1.42f);
        Add(new Letter { Picture = picture, Side = side, X = (int)MathF.Round(pen.X), Y = pen.Y - (capital / 2) - (side / 2), Color = Color.White });
        pen.X += side;
        WrapWord(ref pen);
        pen.X += pen.Size * 0.16f;
        pen.Before = 0;
    }

    private void PlaceLetter(char code, Color color, ref Pen pen)
    {
        if (pen.Before != 0)
            pen.X += pen.Font.Kern(pen.Before, code) * pen.Size;
        pen.Before = code;
        float next = pen.X + ((pen.Font.Advance(code) + _style.Spacing) * pen.Size);
        if (code == ' ')
        {
            (pen.WordStart, pen.WordX, pen.LastWordEnd) = (_count, next, pen.X);
            pen.X = next;
            return;
        }

        int whole = (int)MathF.Floor(pen.X + 0.125f), phase = (int)((pen.X + 0.125f - whole) * 4);
        Add(new Letter { Code = code, Phase = phase, X = whole, Y = pen.Y, Color = color });
        pen.X = next;
        WrapWord(ref pen);
    }

    /// <summary>Moves the current word to the next line if it is too long for this one.</summary>
    private void WrapWord(ref Pen pen)
    {
        if (_width <= 0 || pen.X <= _width * _scale || pen.WordStart <= LineStart)
            return;
        int back = (int)MathF.Floor(pen.WordX);
        for (int i = pen.WordStart; i < _count; i++)
        {
            _letters[i].X -= back;
            _letters[i].Y += pen.LineHeight;
        }
        EndLine(pen.WordStart, pen.LastWordEnd);
        pen.X -= back;
        pen.WordX -= back;
        pen.Y += pen.LineHeight;
    }

    private void Add(in Letter letter)
    {
        if (_count == _letters.Length)
            Array.Resize(ref _letters, _count * 2);
        _letters[_count++] = letter;
    }

    private void EndLine(int end, float width) => _lines.Add((end, width));

    private void Align(int height)
    {
        float widest = 0;
        foreach ((int _, float width) in _lines)
            widest = MathF.Max(widest, width);
        float room = _width > 0 ? _width * _scale : widest;
        int letter = 0;
        foreach ((int end, float width) in _lines)
        {
            for (int shift = (int)((room - width) * _align); letter < end; letter++)
                _letters[letter].X += shift;
        }
        Size = new Vector2(room, height) / _scale;
    }

    private Picture? ReadPicture(ReadOnlySpan<char> text, out int length)
    {
        const string Start = "<sprite=";
        length = text.IndexOf('>') + 1;
        return length > 0 && text.StartsWith(Start) && int.TryParse(text[Start.Length..(length - 1)], CultureInfo.InvariantCulture, out int index)
            && (uint)index < (uint)_pictures.Length ? _pictures[index] : null;
    }

    /// <summary>Position of the next letter and state of the current word, in pixels.</summary>
    private struct Pen
    {
        public required FontFile Font { get; init; }
        public required int Size { get; init; }
        public required int LineHeight { get; init; }

        public float X;
        public int Y;                       // baseline
        public int Before;                  // previous letter, for kerning; 0 after a line break or picture
        public int WordStart;               // index of the current word's first letter
        public float WordX, LastWordEnd;
    }
}
