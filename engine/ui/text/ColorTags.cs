using System.Globalization;
using System.Runtime.CompilerServices;

namespace Engine.UI;

/// <summary>Tracks the current colour of a text. Tags may be nested and need not be closed.</summary>
internal struct ColorTags
{
    private const int Deepest = 8;

    private Stack _colors;
    private int _depth;

    public ColorTags(Color outermost) => _colors[0] = outermost;

    public readonly Color Current => _colors[Math.Min(_depth, Deepest - 1)];

    /// <summary>Reads the tag at the start of a text. Returns false if it is no colour tag.</summary>
    public bool Read(ReadOnlySpan<char> text, out int length)
    {
        const string Start = "<color=", End = "</color>";
        if (text.StartsWith(End))
        {
            _depth = Math.Max(0, _depth - 1);
            length = End.Length;
            return true;
        }
        length = text.StartsWith(Start) ? text.IndexOf('>') + 1 : 0;
        if (length == 0)
            return false;

        Color color = Parse(text[Start.Length..(length - 1)].Trim('"')) ?? Current;
        if (++_depth < Deepest)
            _colors[_depth] = color;
        return true;
    }

    private static Color? Parse(ReadOnlySpan<char> name) => Theme.Named(name)
        ?? (name is ['#', ..] && name.Length is 7 or 9 && uint.TryParse(name[1..7], NumberStyles.HexNumber, CultureInfo.InvariantCulture, out uint rgb) ? Color.Rgb(rgb) : null);

    [InlineArray(Deepest)]
    private struct Stack
    {
        private Color _first;
    }
}
