using System.Buffers.Binary;
using System.Diagnostics.CodeAnalysis;
using System.IO.Compression;
using System.Text;

// Checksum of a text, and packing of a text into a square picture, for transfers that only accept pictures.
partial class Crypto
{
    private const int PixelSize = 4;

    private static ReadOnlySpan<byte> PngSignature => [0x89, 0x50, 0x4E, 0x47, 0x0D, 0x0A, 0x1A, 0x0A];

    public static string MD5(string s) => GetMD5Hash(s);

    [SuppressMessage("Security", "CA5351", Justification = "It tells texts apart, and protects nothing.")]
    public static string GetMD5Hash(string s) => Convert.ToHexStringLower(System.Security.Cryptography.MD5.HashData(Encoding.UTF8.GetBytes(s)));

    public static byte[] EncodeData(string jsonData) => Compress(Encoding.UTF8.GetBytes(jsonData));

    public static string DecodeData(byte[] byteArray) => Encoding.UTF8.GetString(Decompress(byteArray));

    /// <summary>Returns a PNG file whose pixels (alpha, red, green, blue) contain the number of bytes and then the bytes.</summary>
    public static byte[] Compress(byte[] aSource)
    {
        int side = (int)Math.Ceiling(Math.Sqrt(Math.Ceiling((aSource.Length + sizeof(int)) / (double)PixelSize)));
        byte[] pixels = new byte[side * side * PixelSize];
        BinaryPrimitives.WriteInt32LittleEndian(pixels, aSource.Length);
        aSource.CopyTo(pixels, sizeof(int));

        var rows = new MemoryStream();
        using (var packer = new ZLibStream(rows, CompressionLevel.Optimal))
        {
            foreach (byte[] row in pixels.Chunk(side * PixelSize))
                packer.Write([0, .. row.Chunk(PixelSize).SelectMany(argb => argb[1..].Append(argb[0]))]);      // 0: no filter for this row
        }
        byte[] header = [.. BigEndian((uint)side), .. BigEndian((uint)side), 8, 6, 0, 0, 0];                    // 8 bits for each of red, green, blue and alpha
        return [.. PngSignature, .. Chunk("IHDR"u8, header), .. Chunk("IDAT"u8, rows.ToArray()), .. Chunk("IEND"u8, [])];
    }

    /// <summary>Unpacks the result of <see cref="Compress"/>. Other pictures are not supported.</summary>
    public static byte[] Decompress(byte[] aSource)
    {
        const int WidthAt = 16, RowsAt = 41;
        int side = BinaryPrimitives.ReadInt32BigEndian(aSource.AsSpan(WidthAt));
        var rows = new MemoryStream();
        using (var unpacker = new ZLibStream(new MemoryStream(aSource[RowsAt..]), CompressionMode.Decompress))
            unpacker.CopyTo(rows);
        byte[] pixels = [.. rows.ToArray().Chunk(1 + (side * PixelSize)).SelectMany(row => row[1..].Chunk(PixelSize)).SelectMany(rgba => rgba[..^1].Prepend(rgba[^1]))];
        return pixels[sizeof(int)..(sizeof(int) + BinaryPrimitives.ReadInt32LittleEndian(pixels))];
    }

    private static byte[] Chunk(ReadOnlySpan<byte> kind, byte[] data)
    {
        byte[] body = [.. kind, .. data];
        uint crc = uint.MaxValue;
        foreach (byte next in body)
        {
            crc ^= next;
            for (int bit = 0; bit < 8; bit++)
                crc = (crc >> 1) ^ ((crc & 1) * 0xEDB88320);
        }
        return [.. BigEndian((uint)data.Length), .. body, .. BigEndian(~crc)];
    }

    private static byte[] BigEndian(uint number) => [(byte)(number >> 24), (byte)(number >> 16), (byte)(number >> 8), (byte)number];
}
