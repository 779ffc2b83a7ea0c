using System.Buffers.Binary;
using System.Runtime.InteropServices;
using Engine.Platform;
using Microsoft.Win32.SafeHandles;

namespace Engine.Audio;

/// <summary>Reads any part of a .wav file that a <see cref="WaveWriter"/> has written.</summary>
public sealed class WaveReader : IDisposable
{
    private readonly SafeFileHandle _file;

    public WaveReader(string path)
    {
        _file = File.OpenHandle(path);
        var header = new byte[WaveWriter.HeaderLength];
        int length = RandomAccess.Read(_file, header, 0);
        Channels = header[22];
        int bytesPerSample = Math.Max(1, Channels * sizeof(short));
        Count = (int)((RandomAccess.GetLength(_file) - WaveWriter.HeaderLength - WaveWriter.ChecksumLength) / bytesPerSample);
        if (length < header.Length || Count <= 0 || !header.AsSpan().SequenceEqual(WaveWriter.Header(Count, Channels)))
        {
            _file.Dispose();
            throw new InvalidDataException($"{path} is not a sound of this game.");
        }
    }

    public int Channels { get; }

    /// <summary>Samples per channel.</summary>
    public int Count { get; }

    /// <summary>True if the file still has the content that was written. Reads all of it.</summary>
    public bool IsIntact
    {
        get
        {
            long length = RandomAccess.GetLength(_file) - WaveWriter.ChecksumLength;
            Span<byte> checksum = stackalloc byte[Checksum.Size];
            return RandomAccess.Read(_file, checksum, length + WaveWriter.ChecksumLength - Checksum.Size) == Checksum.Size
                && BinaryPrimitives.ReadUInt64LittleEndian(checksum) == Checksum.Of(_file, length);
        }
    }

    public static Samples ReadAll(string path)
    {
        using var reader = new WaveReader(path);
        if (!reader.IsIntact)
            throw new InvalidDataException($"{path} is damaged.");
        return Samples.Read(reader.Channels, reader.Count, data => reader.Read(0, data));
    }

    /// <summary>Fills <paramref name="data"/> from a position. The range must be inside the file.</summary>
    public void Read(int from, Span<short> data)
    {
        Span<byte> bytes = MemoryMarshal.AsBytes(data);
        long at = WaveWriter.HeaderLength + ((long)from * Channels * sizeof(short));
        while (bytes.Length > 0)
        {
            int length = RandomAccess.Read(_file, bytes, at);
            if (length == 0)
                throw new EndOfStreamException("A sound file has become shorter while it was read.");
            bytes = bytes[length..];
            at += length;
        }
    }

    public void Dispose() => _file.Dispose();
}
