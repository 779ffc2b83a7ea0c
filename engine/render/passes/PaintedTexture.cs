using System.Diagnostics;
using System.Runtime.InteropServices;
using Engine.Platform;
using Raylib_cs;

namespace Engine.Render;

/// <summary>A texture with mipmaps that is painted by shaders, or loaded from an earlier run.</summary>
internal sealed unsafe class PaintedTexture : IDisposable
{
    /// <summary>Milliseconds. A texture that is painted faster is not kept on disk; with a graphics card that applies to all.</summary>
    private const double LongPainting = 50;

    private const PixelFormat Format = PixelFormat.UncompressedR8G8B8A8;

    private readonly RenderTarget? _target;         // null if the texture was loaded

    /// <param name="width">Width in pixels.</param>
    /// <param name="height">Height in pixels.</param>
    /// <param name="inputs">Everything that the picture depends on.</param>
    /// <param name="paint">Draws into the target, which is bound.</param>
    public PaintedTexture(int width, int height, UniformValues inputs, Action<RenderTarget> paint)
    {
        inputs.Hash.AppendData(BitConverter.GetBytes(width));
        string key = ComputedFiles.KeyOf(inputs.Hash);
        int levels = 1 + BitOperations.Log2((uint)Math.Max(width, height));
        int size = Enumerable.Range(0, levels).Sum(level => SizeOf(width, height, level));
        if (ComputedFiles.Current?.TryUse(key, size, pixels => Texture = Rlgl.LoadTexture((void*)pixels, width, height, Format, levels)) != true)
        {
            long start = Stopwatch.GetTimestamp();
            _target = new RenderTarget(width, height, Format);
            Texture = _target.Texture;
            Paint(_target, paint);
            if (ComputedFiles.Current is { } files && Stopwatch.GetElapsedTime(start).TotalMilliseconds > LongPainting)
                Keep(files, key, levels, size);
        }
        Rlgl.TextureParameters(Texture, Rlgl.TEXTURE_MIN_FILTER, Rlgl.TEXTURE_FILTER_LINEAR_MIP_NEAREST);
        Rlgl.TextureParameters(Texture, Rlgl.TEXTURE_WRAP_S, Rlgl.TEXTURE_WRAP_CLAMP);
        Rlgl.TextureParameters(Texture, Rlgl.TEXTURE_WRAP_T, Rlgl.TEXTURE_WRAP_CLAMP);
    }

    public uint Texture { get; private set; }

    public void Dispose()
    {
        if (_target is null)
            Rlgl.UnloadTexture(Texture);
        else
            _target.Dispose();
    }

    private static int SizeOf(int width, int height, int level) => Math.Max(1, width >> level) * Math.Max(1, height >> level) * sizeof(uint);

    private static void Paint(RenderTarget target, Action<RenderTarget> paint)
    {
        target.Use();
        Rlgl.DisableColorBlend();
        Rlgl.DisableDepthTest();
        paint(target);
        Rlgl.DisableFramebuffer();
        Rlgl.EnableColorBlend();
        int levels;
        Rlgl.GenTextureMipmaps(target.Texture, target.Width, target.Height, Format, &levels);
    }

    private void Keep(ComputedFiles files, string key, int levels, int size)
    {
        byte* pixels = (byte*)NativeMemory.Alloc((nuint)size);
        byte* next = pixels;
        for (int level = 0; level < levels; level++)
        {
            Gl.ReadPixels(Texture, level, next);
            next += SizeOf(_target!.Width, _target.Height, level);
        }
        _ = Task.Run(() =>
        {
            files.Add(key, new ReadOnlySpan<byte>(pixels, size));
            NativeMemory.Free(pixels);
        });
    }
}
