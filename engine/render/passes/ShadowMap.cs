using Raylib_cs;

namespace Engine.Render;

/// <summary>Depth texture as seen from the sun.</summary>
internal sealed class ShadowMap : IDisposable
{
    private readonly uint _buffer = Rlgl.LoadFramebuffer();
    private long _frame = -1;
    private Vector4 _area;

    public ShadowMap(int width)
    {
        (Width, Height) = (width, width * 5 / 7);
        Rlgl.EnableFramebuffer(_buffer);
        Texture = Rlgl.LoadTextureDepth(Width, Height, false);         // "true" would create one that shaders cannot read
        Rlgl.EnableTexture(Texture);
        Gl.MakeBoundTextureCompareDepth();
        Rlgl.DisableTexture();
        Rlgl.FramebufferAttach(_buffer, Texture, FramebufferAttachType.Depth, FramebufferAttachTextureType.Texture2D, 0);
        Gl.DisableColors(_buffer);
        RenderTarget.Check(_buffer);
    }

    public int Width { get; }
    public int Height { get; }
    public uint Texture { get; }

    /// <summary>Binds it for drawing. Only back faces are drawn, so that lit faces never shade themselves.</summary>
    public void Begin(View view, long frame)
    {
        (_frame, _area) = (frame, view.ShadowArea);
        Rlgl.EnableFramebuffer(_buffer);
        Rlgl.Viewport(0, 0, Width, Height);
        Rlgl.EnableDepthTest();
        Rlgl.EnableDepthMask();
        Rlgl.DisableColorBlend();
        Rlgl.ClearScreenBuffers();
        Rlgl.EnableBackfaceCulling();
        Rlgl.SetCullFace(0);
    }

    public static void End()
    {
        Rlgl.SetCullFace(1);
        Rlgl.DisableDepthTest();
    }

    /// <summary>Returns true if the map was drawn in the given frame and covers the view's area.</summary>
    public bool Fits(View view, long frame) => view.ShadowArea == _area && frame == _frame;

    public void Dispose() => Rlgl.UnloadFramebuffer(_buffer);           // also unloads the depth texture
}
