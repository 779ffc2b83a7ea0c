using Engine.UI;
using Raylib_cs;

namespace Engine.Platform;

/// <summary>Encodes a picture as an .ico file, the format for icons of programs on Windows.</summary>
public static unsafe class IconFile
{
    private const int HeaderLength = 6, EntryLength = 16;

    private static ReadOnlySpan<int> Sizes => [16, 24, 32, 48, 256];

    public static byte[] Encode(Picture picture)
    {
        using var file = new MemoryStream();
        using var writer = new BinaryWriter(file);
        byte[][] images = [.. Sizes.ToArray().Select(size => EncodePng(picture, size))];
        writer.Write((short)0);
        writer.Write((short)1);         // type: icon
        writer.Write((short)images.Length);
        int position = HeaderLength + (EntryLength * images.Length);
        for (int i = 0; i < images.Length; i++)
        {
            writer.Write((byte)Sizes[i]);       // 0 means 256
            writer.Write((byte)Sizes[i]);
            writer.Write((short)0);
            writer.Write((short)1);             // colour planes
            writer.Write((short)32);            // bits per pixel
            writer.Write(images[i].Length);
            writer.Write(position);
            position += images[i].Length;
        }
        foreach (byte[] image in images)
            writer.Write(image);
        return file.ToArray();
    }

    /// <summary>The caller unloads the image.</summary>
    internal static Raylib_cs.Image Paint(Picture picture, int size)
    {
        Raylib_cs.Image image = Raylib.GenImageColor(size, size, Raylib_cs.Color.Blank);
        picture.Paint(size).CopyTo(new Span<uint>(image.Data, size * size));
        return image;
    }

    private static byte[] EncodePng(Picture picture, int size)
    {
        Raylib_cs.Image image = Paint(picture, size);
        int length;
        sbyte* png;
        fixed (byte* type = ".png\0"u8)
            png = (sbyte*)Raylib.ExportImageToMemory(image, (sbyte*)type, &length);
        byte[] bytes = new Span<byte>(png, length).ToArray();
        Raylib.MemFree(png);
        Raylib.UnloadImage(image);
        return bytes;
    }
}
