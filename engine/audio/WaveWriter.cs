using System.Buffers.Binary;
using System.Runtime.InteropServices;
using Engine.Platform;

namespace Engine.Audio;

/// <summary>Writes a .wav file in parts, with a checksum at its end. The file gets its name only when it is complete.</summary>
public sealed class WaveWriter : IDisposable
{
    internal const int HeaderLength = 44;

    /// <summary>Bytes after the samples: a block with the checksum of everything before it.</summary>
    internal const int ChecksumLength = 8 + Checksum.Size;

    private readonly string _path;
    private readonly string _pathWhileWriting;
    private readonly int _channels;
    private readonly int _count;
    private readonly FileStream _file;
    private short[] _buffer = [];
    private int _written;

    /// <param name="count">Number of samples per channel.</param>
    public WaveWriter(string path, int count, int channels)
    {
        _path = path;
        _pathWhileWriting = $"{path}.{Guid.NewGuid():N}.part";        // two programs may write the same file at the same time
        _count = count;
        _channels = channels;
        _file = new FileStream(_pathWhileWriting, FileMode.Create, FileAccess.ReadWrite);
        _file.Write(Header(count, channels));
    }

    public void Write(ReadOnlySpan<short> data)
    {
        _file.Write(MemoryMarshal.AsBytes(data));
        _written += data.Length / _channels;
        if (_written == _count)
            WriteChecksum();
    }

    /// <summary>Writes two channels of numbers between -1 and 1.</summary>
    public void Write(ReadOnlySpan<float> left, ReadOnlySpan<float> right)
    {
        if (_buffer.Length < left.Length * 2)
            _buffer = new short[left.Length * 2];
        for (int i = 0; i < left.Length; i++)
        {
            _buffer[i * 2] = Samples.ToShort(left[i]);
            _buffer[(i * 2) + 1] = Samples.ToShort(right[i]);
        }
        Write(_buffer.AsSpan(0, left.Length * 2));
    }

    public void Dispose()
    {
        _file.Dispose();
        if (_written == _count)
            File.Move(_pathWhileWriting, _path, overwrite: true);
        else
            File.Delete(_pathWhileWriting);
    }

    private void WriteChecksum()
    {
        _file.Flush();
        Span<byte> block = stackalloc byte[ChecksumLength];
        "sum "u8.CopyTo(block);
        BinaryPrimitives.WriteInt32LittleEndian(block[4..], Checksum.Size);
        BinaryPrimitives.WriteUInt64LittleEndian(block[8..], Checksum.Of(_file.SafeFileHandle, _file.Position));
        _file.Write(block);
    }

    /// <summary>Returns the header for this content.</summary>
    internal static byte[] Header(int count, int channels)
    {
        int bytesPerSample = channels * sizeof(short), dataLength = count * bytesPerSample;
        var header = new byte[HeaderLength];
        "RIFF"u8.CopyTo(header);
        Set(4, HeaderLength - 8 + dataLength + ChecksumLength);
        "WAVEfmt "u8.CopyTo(header.AsSpan(8));
        Set(16, 16);                                        // length of the format block
        Set(20, 1 | (channels << 16));                      // 1: uncompressed
        Set(24, Samples.Rate);
        Set(28, Samples.Rate * bytesPerSample);
        Set(32, bytesPerSample | (16 << 16));
        "data"u8.CopyTo(header.AsSpan(36));
        Set(40, dataLength);
        return header;

        void Set(int at, int value) => BinaryPrimitives.WriteInt32LittleEndian(header.AsSpan(at), value);
    }
}
