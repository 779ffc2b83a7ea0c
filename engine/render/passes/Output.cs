using Engine.Platform;
using Raylib_cs;

namespace Engine.Render;

/// <summary>The picture that the player sees: the window itself, or a target of another size that is scaled to it or shown between bars.</summary>
internal sealed class Output(GameWindow window, PictureSettings settings) : IDisposable
{
    private RenderTarget? _picture;

    public int Width => _picture?.Width ?? window.Width;
    public int Height => _picture?.Height ?? window.Height;

    /// <summary>Called before anything of a frame is drawn.</summary>
    public void Begin()
    {
        float resolution = Math.Clamp(settings.Resolution, 0.1f, 2);
        int width = (int)MathF.Round(window.Width * resolution), height = (int)MathF.Round(window.Height * resolution);
        bool isDirect = width == window.FullWidth && height == window.FullHeight && resolution == 1;
        if (_picture is not null && (isDirect || _picture.Width != width || _picture.Height != height))
        {
            _picture.Dispose();
            _picture = null;
        }
        if (!isDirect)
            _picture ??= new RenderTarget(width, height, PixelFormat.UncompressedR8G8B8A8);
        _picture?.Clear();
        Use();
    }

    /// <summary>Makes it the current target.</summary>
    public void Use()
    {
        if (_picture is null)
        {
            Rlgl.DisableFramebuffer();
            Rlgl.Viewport(0, 0, window.Width, window.Height);
        }
        else
        {
            _picture.Use();
        }
    }

    /// <summary>Called after everything, including the interface, has been drawn.</summary>
    public void End()
    {
        if (_picture is null)
            return;
        Rlgl.DrawRenderBatchActive();
        Rlgl.DisableFramebuffer();
        Rlgl.Viewport(0, 0, window.FullWidth, window.FullHeight);
        Rlgl.DisableColorBlend();
        Raylib.DrawTexturePro(
            new Texture2D { Id = _picture.Texture, Width = Width, Height = Height, Mipmaps = 1, Format = PixelFormat.UncompressedR8G8B8A8 },
            new Rectangle(0, 0, Width, -Height), new Rectangle(window.Bars, window.Width, window.Height), Vector2.Zero, 0, Raylib_cs.Color.White);
        Rlgl.DrawRenderBatchActive();
        Rlgl.EnableColorBlend();
    }

    public void Dispose() => _picture?.Dispose();
}
