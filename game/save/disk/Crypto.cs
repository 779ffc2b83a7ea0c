using System.Buffers.Binary;
using System.Text;

/// <summary>Makes amounts in a save unreadable at first sight. This is no protection.</summary>
/// <remarks>
/// The key is part of the program and the same on every machine, because exported progress contains these texts. It must
/// never change, or all saves lose their money.
/// </remarks>
public static partial class Crypto
{
    private static readonly Des s_cipher = new("Duskmere"u8);

    private static ulong FirstMask => BinaryPrimitives.ReadUInt64BigEndian("crystals"u8);

    public static string Encrypt(string s)
    {
        int length = Encoding.Unicode.GetByteCount(s);
        int padding = Des.BlockSize - (length % Des.BlockSize);
        byte[] bytes = new byte[length + padding];
        Encoding.Unicode.GetBytes(s, bytes);
        bytes.AsSpan(length).Fill((byte)padding);

        ulong mask = FirstMask;
        for (Span<byte> rest = bytes; rest.Length > 0; rest = rest[Des.BlockSize..])
        {
            mask = s_cipher.Encrypt(BinaryPrimitives.ReadUInt64BigEndian(rest) ^ mask);
            BinaryPrimitives.WriteUInt64BigEndian(rest, mask);
        }
        return Convert.ToBase64String(bytes);
    }

    /// <exception cref="FormatException">The text was not made by <see cref="Encrypt"/>.</exception>
    public static string Decrypt(string s)
    {
        byte[] bytes = Convert.FromBase64String(s);
        if (bytes.Length == 0 || bytes.Length % Des.BlockSize != 0)
            throw new FormatException("The length is not a multiple of the block size.");

        ulong mask = FirstMask;
        for (Span<byte> rest = bytes; rest.Length > 0; rest = rest[Des.BlockSize..])
        {
            ulong block = BinaryPrimitives.ReadUInt64BigEndian(rest);
            BinaryPrimitives.WriteUInt64BigEndian(rest, s_cipher.Decrypt(block) ^ mask);
            mask = block;
        }

        int padding = bytes[^1];
        if (padding is 0 or > Des.BlockSize || bytes.AsSpan(^padding..).IndexOfAnyExcept((byte)padding) >= 0)
            throw new FormatException("The padding is invalid.");
        return Encoding.Unicode.GetString(bytes.AsSpan(..^padding));
    }
}
