using System.Runtime.InteropServices;
using Microsoft.Win32.SafeHandles;

namespace Engine.Platform;

/// <summary>Checksums at the speed of the memory, since some files have 50 MB. They detect damaged files and protect nothing.</summary>
internal static class Checksum
{
    public const int Size = sizeof(ulong);

    private const ulong Factor = 0x9E3779B97F4A7C15;
    private const int BlockSize = 1 << 20;

    public static ulong Of(ReadOnlySpan<byte> content)
    {
        ReadOnlySpan<ulong> words = MemoryMarshal.Cast<byte, ulong>(content);
        ulong first = 1, second = 2, third = 3, fourth = 4;        // independent, so that the processor calculates them at the same time
        int i = 0;
        for (; i + 4 <= words.Length; i += 4)
        {
            first = (first ^ words[i]) * Factor;
            second = (second ^ words[i + 1]) * Factor;
            third = (third ^ words[i + 2]) * Factor;
            fourth = (fourth ^ words[i + 3]) * Factor;
        }
        ulong sum = first ^ BitOperations.RotateLeft(second, 16) ^ BitOperations.RotateLeft(third, 32) ^ BitOperations.RotateLeft(fourth, 48);
        foreach (byte rest in content[(i * sizeof(ulong))..])
            sum = (sum ^ rest) * Factor;
        return sum;
    }

    /// <summary>Returns the checksum of a file's first bytes.</summary>
    public static ulong Of(SafeFileHandle file, long length)
    {
        byte[] block = new byte[Math.Min(BlockSize, length)];
        ulong sum = 0;
        for (long at = 0; at < length; at += BlockSize)
        {
            Span<byte> part = block.AsSpan(0, (int)Math.Min(BlockSize, length - at));
            for (int read = 0; read < part.Length;)
            {
                int count = RandomAccess.Read(file, part[read..], at + read);
                if (count == 0)
                    throw new EndOfStreamException("A file has become shorter while it was read.");
                read += count;
            }
            sum = (sum ^ Of(part)) * Factor;
        }
        return sum;
    }
}
