using Raylib_cs;

namespace Engine.Render;

/// <summary>Post-processing: bloom, blur and colour grading.</summary>
internal sealed class PostProcessing : IDisposable
{
    /// <summary>Bloom starts above this brightness. White paint in the sun is darker.</summary>
    private const float Threshold = 1.55f;

    private readonly ScreenQuad _quad;
    private readonly RenderTarget _scene;
    private readonly string[] _switches;
    private readonly ShaderProgram _grade;
    private readonly ShaderProgram? _pick, _blur, _join, _stretch;
    private readonly RenderTarget? _small;              // final colours of a scene that is smaller than the window
    private readonly RenderTarget[] _glow = [];         // a quarter and an eighth of the size, each with a second target for the blur
    private SoftFocus? _softFocus;                      // null until a window covers the scene

    public PostProcessing(ScreenQuad quad, RenderTarget scene, bool hasBloom, bool smoothsEdges, float scale)
    {
        (_quad, _scene) = (quad, scene);
        _switches = [hasBloom ? "BLOOM" : "PLAIN", smoothsEdges ? "SMOOTH_EDGES" : "KEEP_EDGES", scale <= 1 ? "SAME_SIZE" : "SCALED"];
        _grade = new ShaderProgram(ShaderParts.ScreenVertex, ScreenShaders.Grade, _switches);
        if (scale < 1)
        {
            _small = new RenderTarget(scene.Width, scene.Height, PixelFormat.UncompressedR8G8B8A8);
            _stretch = new ShaderProgram(ShaderParts.ScreenVertex, ScreenShaders.Stretch);
        }
        if (!hasBloom)
            return;
        _pick = new ShaderProgram(ShaderParts.ScreenVertex, ScreenShaders.PickBright);
        _blur = new ShaderProgram(ShaderParts.ScreenVertex, ScreenShaders.Blur);
        _join = new ShaderProgram(ShaderParts.ScreenVertex, ScreenShaders.JoinGlows);
        _glow = new RenderTarget[4];
        for (int i = 0; i < 4; i++)
            _glow[i] = new RenderTarget(scene.Width / (i < 2 ? 4 : 8), scene.Height / (i < 2 ? 4 : 8), PixelFormat.UncompressedR16G16B16A16);
    }

    public void Glow()
    {
        if (_pick is null || _join is null)
            return;
        _quad.Filter(_pick, _scene, _glow[0], Vector2.One, Threshold);
        Blur(_glow[0], _glow[1]);
        _quad.Filter(_pick, _glow[0], _glow[2], Vector2.One, 0);
        Blur(_glow[2], _glow[3]);
        _join.Use();
        _join.SetTexture("wide", 2, _glow[2].Texture);
        _quad.Filter(_join, _glow[0], _glow[1], Vector2.One);
    }

    /// <summary>Blurs the picture. Call it before <see cref="Grade"/>, which mixes it in.</summary>
    public void Soften() => (_softFocus ??= new SoftFocus(_quad, _scene, _switches)).Blur();

    /// <summary>Draws the scene in its final colours.</summary>
    /// <param name="lighting">Colours of the scene.</param>
    /// <param name="output">Target of the final picture.</param>
    /// <param name="softness">Strength of the blur, from 0 to 1.</param>
    public void Grade(LightingPreset lighting, Output output, float softness)
    {
        // A scene smaller than the window is graded at its own size, which costs less, and then stretched.
        if (_small is null)
            output.Use();
        else
            _small.Use();
        ShaderProgram grade = softness > 0 ? _softFocus!.Use(softness) : _grade;
        grade.Use();
        grade.SetTexture("source", 1, _scene.Texture);
        if (_glow.Length > 0)
            grade.SetTexture("bloom", 2, _glow[1].Texture);
        grade.Set("bloomStrength", lighting.Bloom);
        grade.Set("exposure", lighting.Exposure);
        grade.Set("vignette", lighting.Vignette);
        grade.Set("leftTone", lighting.LeftTone);
        grade.Set("rightTone", lighting.RightTone);
        grade.Set("pixels", _small is null ? new Vector2(output.Width, output.Height) : new Vector2(_small.Width, _small.Height));
        _quad.Draw();
    }

    /// <summary>Stretches a graded picture that is smaller than the output.</summary>
    public void Show(Output output)
    {
        output.Use();
        if (_small is null)
            return;
        _stretch!.Use();
        _stretch.SetTexture("source", 1, _small.Texture);
        _quad.Draw();
    }

    public void Dispose()
    {
        _softFocus?.Dispose();
        _small?.Dispose();
        foreach (RenderTarget target in _glow)
            target.Dispose();
    }

    private void Blur(RenderTarget target, RenderTarget second)
    {
        _quad.Filter(_blur!, target, second, Vector2.UnitX);
        _quad.Filter(_blur!, second, target, Vector2.UnitY);
    }
}
