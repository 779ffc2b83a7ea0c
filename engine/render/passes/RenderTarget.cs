using Raylib_cs;

namespace Engine.Render;

/// <summary>A texture that can be rendered to.</summary>
internal sealed unsafe class RenderTarget : IDisposable
{
    public RenderTarget(int width, int height, PixelFormat format, bool hasDepth = false)
    {
        (Width, Height) = (Math.Max(1, width), Math.Max(1, height));
        Buffer = Rlgl.LoadFramebuffer();
        Rlgl.EnableFramebuffer(Buffer);
        Texture = Rlgl.LoadTexture(null, Width, Height, format, 1);
        Set(Rlgl.TEXTURE_MIN_FILTER, Rlgl.TEXTURE_FILTER_LINEAR);       // the library's defaults are "nearest" and "repeat"
        Set(Rlgl.TEXTURE_MAG_FILTER, Rlgl.TEXTURE_FILTER_LINEAR);
        Set(Rlgl.TEXTURE_WRAP_S, Rlgl.TEXTURE_WRAP_CLAMP);
        Set(Rlgl.TEXTURE_WRAP_T, Rlgl.TEXTURE_WRAP_CLAMP);
        Rlgl.FramebufferAttach(Buffer, Texture, FramebufferAttachType.ColorChannel0, FramebufferAttachTextureType.Texture2D, 0);
        if (hasDepth)
        {
            uint depth = Rlgl.LoadTextureDepth(Width, Height, true);
            Rlgl.FramebufferAttach(Buffer, depth, FramebufferAttachType.Depth, FramebufferAttachTextureType.Renderbuffer, 0);
        }
        Check(Buffer);
    }

    public int Width { get; }
    public int Height { get; }
    public uint Buffer { get; }
    public uint Texture { get; }

    public static void Check(uint buffer)
    {
        if (!Rlgl.FramebufferComplete(buffer))
            throw new InvalidOperationException("The graphics driver does not support this render target.");
        Rlgl.DisableFramebuffer();
    }

    /// <summary>Binds it for the following draw calls.</summary>
    public void Use()
    {
        Rlgl.EnableFramebuffer(Buffer);
        Rlgl.Viewport(0, 0, Width, Height);
    }

    public void Clear()
    {
        Use();
        Rlgl.ClearColor(0, 0, 0, 0);
        Rlgl.ClearScreenBuffers();
    }

    public void Dispose()
    {
        Rlgl.UnloadFramebuffer(Buffer);         // also unloads the depth buffer, but not the colours
        Rlgl.UnloadTexture(Texture);
    }

    private void Set(int parameter, int value) => Rlgl.TextureParameters(Texture, parameter, value);
}
