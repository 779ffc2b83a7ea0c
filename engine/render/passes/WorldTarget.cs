using Raylib_cs;

namespace Engine.Render;

/// <summary>The target of the scene. With multisampling, its samples are averaged at the end. Drivers that cannot do that get one sample.</summary>
internal sealed class WorldTarget : IDisposable
{
    private readonly uint _samplesBuffer, _samplesColor;

    public WorldTarget(int width, int height, int samples)
    {
        (width, height) = (Math.Max(1, width), Math.Max(1, height));
        if (samples > 1 && Gl.HasMultisampling)
        {
            _samplesBuffer = Rlgl.LoadFramebuffer();
            Rlgl.EnableFramebuffer(_samplesBuffer);
            _samplesColor = Gl.AttachMultisampled(Gl.ColorAttachment0, Gl.Rgba16F, samples, width, height);
            Gl.AttachMultisampled(Gl.DepthAttachment, Gl.DepthComponent24, samples, width, height);
            if (!Rlgl.FramebufferComplete(_samplesBuffer))
            {
                UnloadSamples();
                _samplesBuffer = 0;
            }
            Rlgl.DisableFramebuffer();
        }
        Picture = new RenderTarget(width, height, PixelFormat.UncompressedR16G16B16A16, hasDepth: !HasSamples);
    }

    public RenderTarget Picture { get; }

    public bool HasSamples => _samplesBuffer != 0;

    public void Use()
    {
        Picture.Use();
        if (HasSamples)
            Rlgl.EnableFramebuffer(_samplesBuffer);
    }

    public void Resolve()
    {
        if (!HasSamples)
            return;
        Rlgl.BindFramebuffer(Gl.ReadFramebuffer, _samplesBuffer);
        Rlgl.BindFramebuffer(Gl.DrawFramebuffer, Picture.Buffer);
        Gl.Blit(0, 0, Picture.Width, Picture.Height, 0, 0, Picture.Width, Picture.Height, Gl.ColorBufferBit);
    }

    public void Dispose()
    {
        if (HasSamples)
            UnloadSamples();
        Picture.Dispose();
    }

    private void UnloadSamples()
    {
        Rlgl.UnloadFramebuffer(_samplesBuffer);         // also unloads the depth buffer
        Gl.DeleteRenderbuffer(_samplesColor);
    }
}
