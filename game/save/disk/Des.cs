using System.Buffers.Binary;

/// <summary>DES encryption. Not secure, see <see cref="Crypto"/>.</summary>
/// <remarks>Own implementation, because operating systems remove DES from their libraries, and saves must stay readable everywhere.</remarks>
internal sealed class Des
{
    public const int BlockSize = 8;

    private const int Rounds = 16;

    private readonly ulong[] _keys = new ulong[Rounds];

    /// <param name="key">Eight bytes.</param>
    public Des(ReadOnlySpan<byte> key)
    {
        ulong chosen = Pick(BinaryPrimitives.ReadUInt64BigEndian(key), 64, KeyBits);
        uint left = (uint)(chosen >> 28), right = (uint)chosen & HalfKey;
        for (int round = 0; round < Rounds; round++)
        {
            int shift = round is 0 or 1 or 8 or 15 ? 1 : 2;
            left = Rotate(left, shift);
            right = Rotate(right, shift);
            _keys[round] = Pick(((ulong)left << 28) | right, 56, RoundKeyBits);
        }

        static uint Rotate(uint half, int shift) => ((half << shift) | (half >> (28 - shift))) & HalfKey;
    }

    private const uint HalfKey = (1 << 28) - 1;

    private static ReadOnlySpan<byte> FirstOrder =>
    [
        58, 50, 42, 34, 26, 18, 10, 2, 60, 52, 44, 36, 28, 20, 12, 4,
        62, 54, 46, 38, 30, 22, 14, 6, 64, 56, 48, 40, 32, 24, 16, 8,
        57, 49, 41, 33, 25, 17, 9, 1, 59, 51, 43, 35, 27, 19, 11, 3,
        61, 53, 45, 37, 29, 21, 13, 5, 63, 55, 47, 39, 31, 23, 15, 7,
    ];

    private static ReadOnlySpan<byte> LastOrder =>
    [
        40, 8, 48, 16, 56, 24, 64, 32, 39, 7, 47, 15, 55, 23, 63, 31,
        38, 6, 46, 14, 54, 22, 62, 30, 37, 5, 45, 13, 53, 21, 61, 29,
        36, 4, 44, 12, 52, 20, 60, 28, 35, 3, 43, 11, 51, 19, 59, 27,
        34, 2, 42, 10, 50, 18, 58, 26, 33, 1, 41, 9, 49, 17, 57, 25,
    ];

    private static ReadOnlySpan<byte> KeyBits =>
    [
        57, 49, 41, 33, 25, 17, 9, 1, 58, 50, 42, 34, 26, 18,
        10, 2, 59, 51, 43, 35, 27, 19, 11, 3, 60, 52, 44, 36,
        63, 55, 47, 39, 31, 23, 15, 7, 62, 54, 46, 38, 30, 22,
        14, 6, 61, 53, 45, 37, 29, 21, 13, 5, 28, 20, 12, 4,
    ];

    private static ReadOnlySpan<byte> RoundKeyBits =>
    [
        14, 17, 11, 24, 1, 5, 3, 28, 15, 6, 21, 10,
        23, 19, 12, 4, 26, 8, 16, 7, 27, 20, 13, 2,
        41, 52, 31, 37, 47, 55, 30, 40, 51, 45, 33, 48,
        44, 49, 39, 56, 34, 53, 46, 42, 50, 36, 29, 32,
    ];

    private static ReadOnlySpan<byte> Spread =>
    [
        32, 1, 2, 3, 4, 5, 4, 5, 6, 7, 8, 9,
        8, 9, 10, 11, 12, 13, 12, 13, 14, 15, 16, 17,
        16, 17, 18, 19, 20, 21, 20, 21, 22, 23, 24, 25,
        24, 25, 26, 27, 28, 29, 28, 29, 30, 31, 32, 1,
    ];

    private static ReadOnlySpan<byte> Mix =>
    [
        16, 7, 20, 21, 29, 12, 28, 17, 1, 15, 23, 26, 5, 18, 31, 10,
        2, 8, 24, 14, 32, 27, 3, 9, 19, 13, 30, 6, 22, 11, 4, 25,
    ];

    /// <summary>Eight substitution tables, with one hexadecimal digit for each value of six bits.</summary>
    private static ReadOnlySpan<byte> Replacements =>
        "E4D12FB83A6C59070F74E2D1A6CB953841E8D62BFC973A50FC8249175B3EA06D"u8 +
        "F18E6B34972DC05A3D47F28EC01A69B50E7BA4D158C6932FD8A13F42B67C05E9"u8 +
        "A09E63F51DC7B428D709346A285ECBF1D6498F30B12C5AE71AD069874FE3B52C"u8 +
        "7DE3069A1285BC4FD8B56F03472C1AE9A690CB7DF13E52843F06A1D8945BC72E"u8 +
        "2C417AB6853FD0E9EB2C47D150FA3986421BAD78F9C5630EB8C71E2D6F09A453"u8 +
        "C1AF92680D34E75BAF427C9561DE0B389EF528C3704A1DB6432C95FABE17608D"u8 +
        "4B2EF08D3C975A61D0B7491AE35C2F8614BDC37EAF6805926BD814A7950FE23C"u8 +
        "D2846FB1A93E50C71FD8A374C56B0E927B419CE206ADF35821E74A8DFC90356B"u8;

    public ulong Encrypt(ulong block) => Run(block, 0, 1);

    public ulong Decrypt(ulong block) => Run(block, Rounds - 1, -1);

    private ulong Run(ulong block, int firstKey, int step)
    {
        ulong ordered = Pick(block, 64, FirstOrder);
        uint left = (uint)(ordered >> 32), right = (uint)ordered;
        for (int key = firstKey; key is >= 0 and < Rounds; key += step)
            (left, right) = (right, left ^ Scramble(right, _keys[key]));
        return Pick(((ulong)right << 32) | left, 64, LastOrder);
    }

    private static uint Scramble(uint half, ulong key)
    {
        ulong bits = Pick(half, 32, Spread) ^ key;
        uint replaced = 0;
        for (int table = 0; table < 8; table++)
        {
            int six = (int)(bits >> (42 - (6 * table))) & 63;
            int place = (((six & 32) | ((six & 1) << 4)) + ((six >> 1) & 15));
            byte digit = Replacements[(64 * table) + place];
            replaced = (replaced << 4) | (uint)(digit <= '9' ? digit - '0' : digit - 'A' + 10);
        }
        return (uint)Pick(replaced, 32, Mix);
    }

    /// <summary>Reorders bits. Positions are counted from 1 at the highest bit.</summary>
    private static ulong Pick(ulong value, int size, ReadOnlySpan<byte> places)
    {
        ulong result = 0;
        foreach (byte place in places)
            result = (result << 1) | ((value >> (size - place)) & 1);
        return result;
    }
}
