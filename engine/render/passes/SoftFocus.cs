using Raylib_cs;

namespace Engine.Render;

/// <summary>Blurs the scene at low resolution. Colour grading mixes it with the sharp picture.</summary>
internal sealed class SoftFocus : IDisposable
{
    private const int Rounds = 3;

    private readonly ScreenQuad _quad;
    private readonly RenderTarget _scene;
    private readonly ShaderProgram _grade;
    private readonly ShaderProgram _shrink = new(ShaderParts.ScreenVertex, ScreenShaders.PickBright);
    private readonly ShaderProgram _blur = new(ShaderParts.ScreenVertex, ScreenShaders.Blur);
    private readonly RenderTarget _half, _small, _second;

    /// <param name="quad">Covers the target.</param>
    /// <param name="scene">The sharp picture.</param>
    /// <param name="switches">Switches for the shader of the colour grading.</param>
    public SoftFocus(ScreenQuad quad, RenderTarget scene, ReadOnlySpan<string> switches)
    {
        (_quad, _scene) = (quad, scene);
        _grade = new ShaderProgram(ShaderParts.ScreenVertex, ScreenShaders.Grade, [.. switches, "SOFT"]);
        _half = new RenderTarget(scene.Width / 3, scene.Height / 3, PixelFormat.UncompressedR16G16B16A16);
        _small = new RenderTarget(scene.Width / 8, scene.Height / 8, PixelFormat.UncompressedR16G16B16A16);
        _second = new RenderTarget(scene.Width / 8, scene.Height / 8, PixelFormat.UncompressedR16G16B16A16);
    }

    public void Blur()
    {
        _quad.Filter(_shrink, _scene, _half, Vector2.One);
        _quad.Filter(_shrink, _half, _small, Vector2.One);
        for (int i = 0; i < Rounds; i++)
        {
            _quad.Filter(_blur, _small, _second, Vector2.UnitX);
            _quad.Filter(_blur, _second, _small, Vector2.UnitY);
        }
    }

    /// <summary>Returns the shader for colour grading, with the blurred picture bound.</summary>
    public ShaderProgram Use(float softness)
    {
        _grade.Use();
        _grade.SetTexture("soft", 4, _small.Texture);
        _grade.Set("softness", softness);
        return _grade;
    }

    public void Dispose()
    {
        _half.Dispose();
        _small.Dispose();
        _second.Dispose();
    }
}
