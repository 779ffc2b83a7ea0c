using System.Buffers.Binary;

namespace Engine.UI;

/// <summary>
/// Font metrics that the drawing library does not provide: exact advances, kerning pairs and letter heights.
/// Reads the tables hhea, hmtx, cmap, OS/2 and GPOS of a TrueType file. All results are shares of the font size.
/// </summary>
internal sealed class FontFile
{
    private static readonly Lazy<FontFile>[] s_files =
        [.. Enum.GetNames<FontWeight>().Select(face => new Lazy<FontFile>(() => new FontFile($"Roboto-{face}.ttf")))];

    private readonly float _unit;
    private readonly int _hmtx, _metrics, _cmap;
    private readonly List<int> _pairTables = [];
    private readonly Dictionary<int, float> _kerns = [];

    private FontFile(string name)
    {
        using (Stream file = typeof(FontFile).Assembly.GetManifestResourceStream(name)!)
        {
            Data = new byte[file.Length];
            file.ReadExactly(Data);
        }
        _unit = 1f / U16(Table("head"u8) + 18);
        int hhea = Table("hhea"u8), os2 = Table("OS/2"u8);
        Ascent = S16(hhea + 4) * _unit;
        Descent = -S16(hhea + 6) * _unit;
        _metrics = U16(hhea + 34);
        _hmtx = Table("hmtx"u8);
        XHeight = S16(os2 + 86) * _unit;
        CapHeight = S16(os2 + 88) * _unit;

        int map = Table("cmap"u8);
        for (int i = 0; i < U16(map + 2); i++)
        {
            int sub = map + (int)U32(map + 8 + (i * 8));
            if (U16(sub) == 4)
                _cmap = sub;
        }
        FindKerning(Table("GPOS"u8));
    }

    public byte[] Data { get; }
    public float Ascent { get; }
    public float Descent { get; }
    public float CapHeight { get; }
    public float XHeight { get; }

    public static FontFile Of(FontWeight weight) => s_files[(int)weight].Value;

    public float Advance(int code) => U16(_hmtx + (Math.Min(GlyphOf(code), _metrics - 1) * 4)) * _unit;

    /// <summary>Returns the kerning of two neighbouring letters. Negative: closer.</summary>
    public float Kern(int left, int right)
    {
        int key = (left << 16) | right;
        if (!_kerns.TryGetValue(key, out float kern))
            _kerns[key] = kern = ReadKern(GlyphOf(left), GlyphOf(right)) * _unit;
        return kern;
    }

    private int U16(int at) => BinaryPrimitives.ReadUInt16BigEndian(Data.AsSpan(at));

    private int S16(int at) => BinaryPrimitives.ReadInt16BigEndian(Data.AsSpan(at));

    private uint U32(int at) => BinaryPrimitives.ReadUInt32BigEndian(Data.AsSpan(at));

    private int Table(ReadOnlySpan<byte> tag)
    {
        for (int i = 0; i < U16(4); i++)
        {
            if (Data.AsSpan(12 + (i * 16), 4).SequenceEqual(tag))
                return (int)U32(12 + (i * 16) + 8);
        }
        return 0;
    }

    private int GlyphOf(int code)
    {
        int twice = U16(_cmap + 6), ends = _cmap + 14, starts = ends + twice + 2, deltas = starts + twice, offsets = deltas + twice;
        for (int i = 0; i < twice; i += 2)
        {
            if (code > U16(ends + i))
                continue;
            if (code < U16(starts + i))
                return 0;
            int offset = U16(offsets + i);
            if (offset == 0)
                return (code + U16(deltas + i)) & 0xFFFF;
            int glyph = U16(offsets + i + offset + ((code - U16(starts + i)) * 2));
            return glyph == 0 ? 0 : (glyph + U16(deltas + i)) & 0xFFFF;
        }
        return 0;
    }

    private void FindKerning(int gpos)
    {
        if (gpos == 0)
            return;
        int features = gpos + U16(gpos + 6), lookups = gpos + U16(gpos + 8);
        var seen = new HashSet<int>();
        for (int i = 0; i < U16(features); i++)
        {
            int record = features + 2 + (i * 6), feature = features + U16(record + 4);
            if (!Data.AsSpan(record, 4).SequenceEqual("kern"u8))
                continue;
            for (int l = 0; l < U16(feature + 2); l++)
            {
                int index = U16(feature + 4 + (l * 2));
                if (seen.Add(index))
                    AddPairTables(lookups + U16(lookups + 2 + (index * 2)));
            }
        }
    }

    private void AddPairTables(int lookup)
    {
        const int Pairs = 2, Extension = 9;
        for (int i = 0; i < U16(lookup + 4); i++)
        {
            int sub = lookup + U16(lookup + 6 + (i * 2)), type = U16(lookup);
            if (type == Extension)
            {
                type = U16(sub + 2);
                sub += (int)U32(sub + 4);
            }
            if (type == Pairs)
                _pairTables.Add(sub);
        }
    }

    private int ReadKern(int left, int right)
    {
        foreach (int table in _pairTables)
        {
            int covered = IndexOf(table + U16(table + 2), left);
            int first = U16(table + 4), one = 2 * BitOperations.PopCount((uint)first);
            int both = one + (2 * BitOperations.PopCount((uint)U16(table + 6))), advance = 2 * BitOperations.PopCount((uint)first & 3);
            if (covered < 0 || (first & 4) == 0)
                continue;

            if (U16(table) == 1)
            {
                int set = table + U16(table + 10 + (covered * 2));
                for (int i = 0; i < U16(set); i++)
                {
                    int pair = set + 2 + (i * (2 + both));
                    if (U16(pair) == right)
                        return S16(pair + 2 + advance);
                }
                continue;
            }
            int a = ClassOf(table + U16(table + 8), left), b = ClassOf(table + U16(table + 10), right);
            return S16(table + 16 + (((a * U16(table + 14)) + b) * both) + advance);
        }
        return 0;
    }

    /// <summary>Returns a glyph's index in a coverage table.</summary>
    private int IndexOf(int table, int glyph)
    {
        int count = U16(table + 2);
        for (int i = 0; i < count; i++)
        {
            if (U16(table) == 1)
            {
                if (U16(table + 4 + (i * 2)) == glyph)
                    return i;
                continue;
            }
            int range = table + 4 + (i * 6);
            if (glyph >= U16(range) && glyph <= U16(range + 2))
                return U16(range + 4) + glyph - U16(range);
        }
        return -1;
    }

    private int ClassOf(int table, int glyph)
    {
        if (U16(table) == 1)
        {
            int i = glyph - U16(table + 2);
            return i >= 0 && i < U16(table + 4) ? U16(table + 6 + (i * 2)) : 0;
        }
        for (int i = 0; i < U16(table + 2); i++)
        {
            int range = table + 4 + (i * 6);
            if (glyph >= U16(range) && glyph <= U16(range + 2))
                return U16(range + 4);
        }
        return 0;
    }
}
